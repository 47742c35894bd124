using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A coconut that has fallen. `Known` says that the player had the thing before, and gets points for it.</summary>
public sealed record Coconut(Data_GachaList Row, bool Known)
{
    public readonly Present Present = Known ? new Sum(Money.PalmPoint, Row.Gacha_List_Mileage) : Row.Present;

    /// <summary>Of its money, until that has reached its counter.</summary>
    public Delivery? Delivery { get; init; }
}

/// <summary>The coconut palm on the beach: who may shake it, and what that brings.</summary>
public static class Palm
{
    public const double Honor = 800;
    const double Rests = 7200;

    /// <summary>Asks for the ad.</summary>
    public const string Ad = "UI-Popup_Gacha_Shake";

    public static readonly AdLimit Limit = new(() => ref State.Gacha_FreeAd, 5, () => Json_Gacha.instance.Save());

    static Data_Gacha State => Json_Gacha.instance.GachaData;

    /// <summary>Until it may be shaken for an ad again.</summary>
    public static readonly SavedTimer Timer = new(() => ref State.Gacha_FreeAd_Cooltime, () => Json_Gacha.instance.Save())
    {
        Notice = new("", "Push_Message_Gacha"),
        Awaited = () => Ads > 0,
    };

    public static bool Open => Closed == null;

    /// <summary>Why one can't go there yet.</summary>
    public static string? Closed =>
        Money.Honor.Owned < Honor ? "Popup_Gacha_Message_05"
        : ScreenControl.instance[RoomNumber.Waterpark].Open ? null
        : "Popup_Waterpark_Message_02";

    /// <summary>Shakes for an ad that are left today.</summary>
    public static int Ads => Limit.Left;

    public static bool AdReady => Ads > 0 && !Timer.Runs;

    /// <summary>There is a shake for an ad. Who has never been at the palm isn't called there.</summary>
    public static bool Calls => AdReady && Json_Report.instance[Report.PalmShaken].Report_Get == 1;

    /// <summary>The first shake for crystals is free.</summary>
    public static Price? Price(Shake how) =>
        how == Shake.Apples ? new(Money.Apple, 250_000)
        : how == Shake.Crystals ? new(Money.Crystal, State.Gacha_FreeCrystal == 0 ? 0 : 500)
        : null;

    /// <summary>Takes the price and gives all that falls, in one tick: whoever shows it can be cut off at any time. None when it is too
    /// dear.</summary>
    public static Coconut[]? Buy(Shake how)
    {
        if (Price(how) is not { } price || !price.Pay())
            return null;
        if (how == Shake.Crystals)
            State.Gacha_FreeCrystal = 1;
        World.Current.Platform.Analytics.Send(how == Shake.Apples ? "Gacha_Type_Apple" : "Gacha_Type_Crystal");
        return Fall(how);
    }

    /// <summary>An ad was watched to its end.</summary>
    public static Coconut[] Thank()
    {
        Timer.Begin(Rests);
        return Fall(Shake.Ad);
    }

    /// <summary>Money that hasn't flown to its counter yet, because nobody looks any more.</summary>
    public static void Bring_In(IEnumerable<Coconut> fallen)
    {
        foreach (var money in fallen.Select(coconut => coconut.Delivery).OfType<Delivery>())
            ItemManager.instance.Received(money);
    }

    static Coconut[] Fall(Shake how)
    {
        var drawn = how.Draw(Json_Gacha_List.instance.Hanging, World.Current.Chance);
        // Asked for all ten before the first is given. The same new thing in two of them is new once.
        Coconut[] fallen = [.. drawn.Select((row, n) => new Coconut(row, row.Owned || (row.Content != Content.Money && drawn[..n].Contains(row))))];
        for (int i = 0; i < fallen.Length; i++)
            fallen[i] = fallen[i] with { Delivery = Present.Book(fallen[i].Present).FirstOrDefault() };
        Keep(drawn);
        foreach (int grade in new[] { 3, 4 })
            if (drawn.Any(row => row.Gacha_List_Class == grade))
                World.Current.Platform.Analytics.Send($"Gacha_Grade_{grade}");
        return fallen;
    }

    /// <summary>Exactly what one has been hoping for. False when the points don't reach.</summary>
    public static bool Exchange(Data_GachaList row)
    {
        if (row.Owned || !row.Price.Pay())
            return false;
        row.Present.Give();
        Keep(row);
        return true;
    }

    static void Keep(params Data_GachaList[] rows)
    {
        foreach (var row in rows.Where(row => row.Content != Content.Money))
            row.Gacha_List_Get = 1;
        Json_Gacha_List.instance.Save();
        Json_Gacha.instance.Save();
        if (Json_Gacha_List.instance.Rows.Where(row => row.IsTreasure).All(row => row.Owned))
            ReportManager.instance.Get_Report(Report.PalmTreasures);
    }
}
