using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>What comes of a code: what its field shows then, and the key of what the player is told.</summary>
public readonly record struct CodeAnswer(string Reply, string Message);

/// <summary>Codes that are worth a present, once each. Those of the friends' posters are known here, all others only to the owner's server.</summary>
public static class Codes
{
    public const string Works = "Popup_Safe_Success",
        Spent = "Popup_Safe_Used",
        Unheard = "Popup_Internet_Title";
    const string Book = "CodesUsed";

    static Preferences Preferences => World.Current.Platform.Preferences;

    public static bool Used(string code) => $",{Preferences.Text(Book)}".Contains($",{code},", StringComparison.OrdinalIgnoreCase);

    /// <summary>Whatever it brings flies to its counters from there. The present is given also when nobody waits for the answer any more.</summary>
    public static void Redeem(string code, Vector2 from, Action<CodeAnswer> answered)
    {
        var platform = World.Current.Platform;
        var game = GameManager.instance;
        var known = CodeReward.OfFriends(code);
        if (known != null || platform.Settings.CodeServer == "")
        {
            answered(Take(code, known, from));
            return;
        }
        platform.Post.Send(
            platform.Settings.CodeServer.TrimEnd('/') + "/api/claim-reward",
            new Dictionary<string, string>
            {
                ["uuid"] = Installation.Id,
                ["name"] = Uri.EscapeDataString(code.ToLowerInvariant()),
                ["gameName"] = "Mewbay",
            },
            reply =>
            {
                // The resort may have been closed meanwhile.
                if (GameManager.instance == game)
                    answered(reply == null ? new(code, Unheard) : Take(code, CodeReward.Read(reply), from));
            }
        );
    }

    static CodeAnswer Take(string code, CodeReward? reward, Vector2 from)
    {
        if (reward == null)
            return new("UwU!", "Popup_Safe_Fail");
        if (Used(code))
            return new("!UwU!", Spent);
        Preferences.Set(Book, $"{Preferences.Text(Book)}{code},");
        Kit.Click();
        foreach (var present in reward.Presents)
            present.Give(from);
        return new(reward.Reply, Works);
    }
}
