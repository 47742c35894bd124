using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A chair on the quay. A guest holds the rod; when something bites, the player strikes and turns the reel.</summary>
public sealed class Data_Fishing_Chair : FurnishedPlace
{
    readonly Bobber bobber = new();
    readonly Wish Obj_Hit = new();

    /// <summary>The fish that the player has struck.</summary>
    Catch? struck;

    public readonly RodLine Line;

    public Data_Fishing_Chair(Room room, Place place, RodLine line)
        : base(room, place, 62, "prop/sign-fishchair")
    {
        Line = line;
        Add(bobber).At(Seat.X, Seat.Y);
        Obj_Hit.SpeaksFor = this;
        room.Signs.Add(Obj_Hit).At(X, Y - 230);
    }

    public bool isEmpty => isEnable && Pooling_Guest.instance.List_Guest_Fishing.TrueForAll(guest => !guest.On || guest.Current_FishingZone != this);

    /// <summary>Something has bitten, and waits to be pulled out.</summary>
    public bool Bites => Obj_Hit.On;

    /// <summary>From the first throw until the fish lies on the quay.</summary>
    public IEnumerator Fishing(Figure guest)
    {
        do
            yield return Bite(guest);
        while (struck == null);
        Sfx.Fishing_Casting.Play(Room);
        guest.Clip = "Cheer";
        yield return bobber.Land(struck.Fish.Picture);
        var result = UIManager.Open<UI_Popup_Fishing_Result>();
        result.Show_Result(struck);
        FishingManager.instance.isFishing = false;
        yield return Wait.Until(() => !result.Visible);
    }

    /// <summary>From the first rod of the chair until the fish is near enough to be landed, or the player lets it go with the back key.</summary>
    IEnumerator Bite(Figure guest)
    {
        (struck, guest.Clip) = (null, "Sit");
        yield return Wait.Until(() => Line.Most > 0);
        guest.Clip = "Fish";
        bobber.Cast(Line, guest.Look);
        yield return Wait.Seconds(FishingManager.Learning ? .5 : World.Chance.Range(2f, 5f));
        Sfx.Fishing_Hit.Play(Room);
        bobber.Bite();
        Obj_Hit.Show("icon/bite");
        yield return Wait.Until(() => struck != null);
        Obj_Hit.On = false;
        guest.Clip = "Pull";
        var reel = UIManager.instance.Lend(new Reel(struck!.Fish));
        while (!reel.Landed && !World.Input.Hit(Key.Back))
        {
            bobber.Fight(reel.curFill);
            yield return null;
        }
        if (!reel.Landed)
            (struck, FishingManager.instance.isFishing) = (null, false);
        UIManager.instance.TakeBack(reel);
    }

    protected override void Use()
    {
        Sfx.Touch.Play();
        if (Bites || Line.Most == 0)
            Fishing_Hit();
    }

    /// <summary>One fish at a time. What is missing is said, and the fish waits.</summary>
    void Fishing_Hit()
    {
        if (Line.Refusal is { } why)
            Kit.Tell(why);
        else if (Json_Fishing_Bait.instance.InUse == null)
            Kit.Tell("Popup_Fishery_Message_06");
        else if (!FishingManager.instance.isFishing && Catch.Strike(Line) is { } fish)
        {
            FishingManager.instance.isFishing = true;
            ScreenControl.instance.LookAt(X, .3f);
            struck = fish;
        }
    }
}
