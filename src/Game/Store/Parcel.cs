using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A package that comes to the player in its box when he has got somewhere, in the room that it is for. Whether it is due is a fact that
/// tables hold, so that nobody misses it by leaving the game.</summary>
public sealed record Parcel(Package Package, RoomPlan Room, Func<bool> Reached)
{
    /// <summary>The first time it also reaches the store. Later it only comes to whoever has left it there, and this preference tells that it did.</summary>
    string Again { get; init; } = "";

    static readonly Parcel[] all =
    [
        new(Package.HairBooster, RoomPlan.Hair, () => Lessons.IsDone(t => t.Tutorial_Salestand_Wig_Complete)),
        new(Package.Waterpark, RoomPlan.Waterpark, () => Lessons.IsDone(t => t.Tutorial_Waterpark_Complete)),
        new(Package.Fishing, RoomPlan.Dock, () => Lessons.IsDone(t => t.Tutorial_Fishing_Complete)),
        new(Package.Waterpark, RoomPlan.Waterpark, () => Asks(Giver.Wei, 104)) { Again = "Guide_Package_Waterpark" },
        new(Package.Fishing, RoomPlan.Dock, () => Asks(Giver.Harold, 110)) { Again = "Guide_Package_Fishery" },
    ];

    static Preferences Preferences => World.Current.Platform.Preferences;
    static Json_Tutorial_New Lessons => Json_Tutorial_New.instance;

    /// <summary>For something dear, which the package helps to pay.</summary>
    static bool Asks(Giver giver, int quest) => Giver.Present == giver && giver.Known && giver.Current?.index == quest;

    bool Due =>
        Reached() && (Again == "" ? Package.Row.Shop_Package_Open == 0 : Package.Row.Shop_Package_Buy_Count == 0 && Preferences.Int(Again) == 0);

    /// <summary>The one that stands at the door.</summary>
    public static Parcel? Next =>
        ScreenControl.instance.Here is { Open: true } here ? Array.Find(all, parcel => parcel.Room == here.Plan && parcel.Due) : null;

    /// <summary>The one that helps with what somebody has just asked for, wherever the player was told of it.</summary>
    public static Parcel? Help => Array.Find(all, parcel => parcel.Again != "" && parcel.Due);

    /// <summary>From now on it lies in the store, should the game end before it is opened.</summary>
    public void Bring()
    {
        Package.Row.Shop_Package_Open = 1;
        Json_Store_Package.instance.Save();
        if (Again != "")
            Preferences.Set(Again, 1);
        UIManager.Open<UI_IAPStore_OpenPackage>().Shake(Package);
    }
}
