using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

/// A chair on the quay. A guest holds the rod; when something bites, the player strikes and turns the reel.
public sealed class Data_Fishing_Chair : Node, IFurnished
{
    readonly Sprite chair;
    readonly Bobber bobber = new();
    readonly Wish Obj_Hit = new();
    readonly string key;

    /// The fish that the player has struck.
    Catch? struck;

    public readonly RodLine Line;
    public readonly Node Seat;
    public Node Offer { get; }
    public bool isEnable { get; private set; }

    public Data_Fishing_Chair(Room room, Place place, RodLine line)
    {
        (key, Line) = (place.Key, line);
        var box = Boxes.Of(place.Family);
        Size = new(box.Width, box.Height);
        Pivot = box.Pivot;
        this.At(place.X, place.Y);
        chair = Add(new Sprite("", box.Width, box.Height));
        Offer = Add(new Sprite("prop/sign-fishchair", 150, 190) { On = false }).At(box.Width / 2, box.Foot - 70);
        Seat = Add(new Node()).At(box.Width / 2, box.Foot - 62);
        Add(bobber).At(Seat.X, Seat.Y);
        Obj_Hit.SpeaksFor = this;
        room.Signs.Add(Obj_Hit).At(X, Y - 230);
        (Solid, Reach, Touch) = (true, 8, new Touch(this, Tap, chair));
    }

    List<Data_FishingObject> Pieces => Json_Object_Fishing.instance[key];

    public bool isEmpty => isEnable && Pooling_Guest.instance.List_Guest_Fishing.TrueForAll(guest => !guest.On || guest.Current_FishingZone != this);

    /// Something has bitten, and waits to be pulled out.
    public bool Bites => Obj_Hit.On;

    public void Equip()
    {
        isEnable |= Pieces.Exists(piece => piece.get == 1);
        chair.Alpha = isEnable ? 1 : Furnishing.Vacant;
        chair.Picture = (Pieces.Find(piece => piece.set == 1) ?? Pieces[0]).Picture;
        if (isEnable && GameManager.instance.isGameInitialize)
            Effects.Cloud(chair);
    }

    /// From the first throw until the fish lies on the quay.
    public IEnumerator Fishing(Figure guest)
    {
        do
            yield return Bite(guest);
        while (struck == null);
        Sfx.Fishing_Casting.Play();
        guest.Clip = "Cheer";
        yield return bobber.Land(struck.Fish.Picture);
        var result = UIManager.Open<UI_Popup_Fishing_Result>();
        result.Show_Result(struck);
        FishingManager.instance.isFishing = false;
        yield return Wait.Until(() => !result.Visible);
    }

    /// Until the fish is near enough to be landed, or the player lets it go with the back key.
    IEnumerator Bite(Figure guest)
    {
        (struck, guest.Clip) = (null, "Fish");
        bobber.Cast(Line, guest.Look);
        yield return Wait.Seconds(FishingManager.Learning ? .5 : World.Chance.Range(2f, 5f));
        Sfx.Fishing_Hit.Play();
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

    void Tap()
    {
        Sfx.Touch.Play();
        if (!isEnable)
            UI_Facility.Go_Menu_Detail(FishingManager.instance.Room, key);
        else if (Bites)
            Fishing_Hit();
    }

    /// One fish at a time. What is missing is said, and the fish waits.
    void Fishing_Hit()
    {
        if (Line.Refusal is { } why)
            Kit.Tell(why);
        else if (Json_Fishing_Bait.instance.InUse == null)
            Kit.Tell("Popup_Fishery_Message_06");
        else if (!FishingManager.instance.isFishing && Catch.Roll(Line) is { } fish)
        {
            FishingManager.instance.isFishing = true;
            ScreenControl.instance.LookAt(X, .3f);
            struck = fish;
        }
    }
}
