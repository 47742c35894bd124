using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Whether black tickets stand in for ads: from the first ones on, until there are none, or until the player wants it otherwise.</summary>
public static class BlackTickets
{
    const string Auto = "Auto_Blackticket";

    static Preferences Preferences => World.Current.Platform.Preferences;

    public static bool Used
    {
        get => GameManager.instance._isBlackTicket;
        set
        {
            GameManager.instance._isBlackTicket = value;
            Preferences.Set(Auto, value ? 1 : 0);
        }
    }

    /// <summary>As he left it. A backup may have taken the place of a game that had tickets.</summary>
    public static void Know() => Used = Preferences.Int(Auto, 1) == 1 && Money.Ticket.Owned >= 1;

    /// <summary>New ones switch it on again.</summary>
    internal static void Changed(double by)
    {
        if (Money.Ticket.Owned < 1)
            Used = false;
        else if (by > 0)
            Used = true;
    }
}
