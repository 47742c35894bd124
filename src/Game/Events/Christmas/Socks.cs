using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Socks dry on a line, one after the other. Each pays a round of snowballs.</summary>
public static class Socks
{
    public const int Most = 3;
    const double Dries = 7200;

    static Data_Event Feasts => Json_Event_UserData.instance.EventData_User;

    static void Save() => Json_Event_UserData.instance.Save();

    /// <summary>The line holds no more, whatever a save says.</summary>
    public static int Count => Math.Clamp(Feasts.EventData_Chrismas_Socks, 0, Most);
    public static bool Full => Count >= Most;

    /// <summary>Seconds until the next one is dry.</summary>
    public static double Left => Math.Max(0, Feasts.EventData_Chrismas_SocksChargeTime);

    /// <summary>How dry it is, from 0 to 1.</summary>
    public static float Share => (float)(1 - Left / Dries);

    public static readonly AdLimit Ads = AdLimit.AtFeast(() => ref Feasts.EventData_Chrismas_Socks_AdCount, 3);

    public static void Tick()
    {
        if (!Feast.Christmas.On || Full)
            return;
        if (Feasts.EventData_Chrismas_SocksChargeTime >= 0)
            Feasts.EventData_Chrismas_SocksChargeTime -= World.Step;
        else
        {
            Feasts.EventData_Chrismas_SocksChargeTime = Dries;
            Feasts.EventData_Chrismas_Socks = Count + 1;
            Save();
        }
    }

    /// <summary>So many seconds have passed while nobody played.</summary>
    public static void CatchUp(double away)
    {
        if (!Feast.Christmas.On)
            return;
        double left = Feasts.EventData_Chrismas_SocksChargeTime;
        if (away <= left)
            Feasts.EventData_Chrismas_SocksChargeTime = left - away;
        else
        {
            int dry = Count + (int)Math.Min(Most, (away - left) / Dries) + 1;
            (Feasts.EventData_Chrismas_Socks, Feasts.EventData_Chrismas_SocksChargeTime) = dry > Most ? (Most, Dries) : (dry, Dries - away % Dries);
        }
        Save();
    }

    /// <summary>For an ad. Meanwhile the last one may have dried by itself.</summary>
    public static void Hang()
    {
        Feasts.EventData_Chrismas_Socks = Math.Min(Most, Count + 1);
        if (Full)
            Feasts.EventData_Chrismas_SocksChargeTime = Dries;
        Save();
    }

    public static bool Take()
    {
        if (Count < 1)
            return false;
        Feasts.EventData_Chrismas_Socks = Count - 1;
        Save();
        return true;
    }
}
