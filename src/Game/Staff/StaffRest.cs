using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Where tired staff go.</summary>
public static class StaffRest
{
    /// <summary>Who can't go on lies down by himself when a cushion is free. When none is, an ad may wake up whoever is half tired,
    /// one time in ten and only while no other window is open.</summary>
    public static void AfterWork(Data_Staff staff)
    {
        if (RestManager.instance.GetAble_Cushion() is >= 0 and var free)
        {
            if (staff.Exhausted)
                RestManager.instance.List_Cushions[free].Doze(staff);
        }
        else if (Yawns(staff) && Json_Rest_Cushion.instance.Check_GuideRest() == 1 && World.Current.Chance.Percent(10))
            Offer(staff);
    }

    /// <summary>He could do with a nap, and finds no cushion.</summary>
    static bool Yawns(Data_Staff staff) =>
        staff is { get: 1, Sleeps: false } && staff.tired >= staff.hp * .5 && RestManager.instance.GetAble_Cushion() < 0;

    /// <summary>While nobody plays, who isn't resting gets over half of his tiredness in time, a fifth of a percent a minute.</summary>
    public static void CatchUp(double seconds)
    {
        double share = seconds / 60 * .2 / 100;
        foreach (var staff in StaffKind.All.SelectMany(kind => kind.Roster).Where(s => !s.Sleeps && s.tired > s.hp / 2))
            staff.tired = Math.Max(staff.hp / 2, staff.tired - share * staff.hp);
        Array.ForEach(StaffKind.All, kind => kind.Save());
    }

    /// <summary>Who sleeps, where, and for how long.</summary>
    public static void Tell(Data_Staff sleeper) => Kit.Tell("Staff_Dozes", Texts.Get(sleeper.Book().Name), Duration.Text(sleeper.time));

    /// <summary>An ad is as good as two hours of sleep.</summary>
    public static void Wake(Data_Staff sleeper, Action awake) =>
        ADManager.ViewAD("Staff_InstantRest_" + sleeper.Kind.Name, () =>
        {
            World.Current.Platform.Analytics.Send("RewardAds_InstantRest");
            RestManager.instance.CushionOf(sleeper)?.Rest_Decrease();
            awake();
        });

    static void Offer(Data_Staff staff)
    {
        if (!GameManager.instance.PlayerIsFree)
            Json_MessageBox.instance.Input_MessageBox(staff.Kind.Letter, 0, staff.index);
        // A busy player doesn't find one yawn after the other when he pauses, nor that of somebody who has slept since.
        else if (!World.Current.Screens.AnyVisible && !Surprises.instance.HasNews)
            Surprises.instance.Announce(() => UIManager.Open<UI_Popup_AD_Rest_OneStaff>().SetData(staff), seen: () => !Yawns(staff));
    }
}
