/*
 * Keeps the player's privacy choices and age in the preferences and derives from them what
 * analytics may collect. One opt-out, under either law, is enough to stop collection.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>What the player allows others to know of him, by the laws of California and of Europe.</summary>
public static class CCPA
{
    /// <summary>
    /// Stands in for an age not yet stored; being above Grown, it makes isMinor false.
    /// </summary>
    const int Grown = 16,
        Unanswered = 100;

    static Platform Platform => World.Current.Platform;

    public static bool isCCPA => Platform.Preferences.Int("CCPAOut") != 0;
    public static bool isGDPR => Platform.Preferences.Int("GDPROut") != 0;
    public static bool isGDPRorCCPAOut => isCCPA || isGDPR;
    public static bool isMinor => Platform.Preferences.Int("PlayerAge", Unanswered) < Grown;

    public static void CCPAOptOut(bool isOut) => OptOut("CCPAOut", isOut);

    public static void GDPROptOut(bool isOut) => OptOut("GDPROut", isOut);

    static void OptOut(string law, bool isOut)
    {
        // Store first: SetAnalyticsCollection reads the choice back from the preferences.
        Platform.Preferences.Set(law, isOut ? 1 : 0);
        SetAnalyticsCollection();
    }

    public static void SetAnalyticsCollection() => (Platform.Analytics.Collects, Platform.Analytics.ForMinor) = (!isGDPRorCCPAOut, isMinor);
}
