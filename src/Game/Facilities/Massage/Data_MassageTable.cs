using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// A massage table. It is free, or it belongs to one guest, from the moment he sets out for it until his massage has ended.
public sealed partial class Data_MassageTable : Button, IFurnished
{
    /// The table top lies this far above the foot of the mat.
    const float Top = 112,
        ShortestService = 5;

    readonly Sprite mat;
    readonly Masseur masseur = new();
    readonly Wish wish;
    readonly ServiceRing ring;
    double curTime,
        maxTime;

    /// The table's place in the room, 0 to 5.
    public readonly int Number;
    public bool isEnable { get; private set; }
    public Guest_BehaviourTree? Guest { get; private set; }
    public Data_Staff_Massage? InCharge_Staff { get; private set; }

    /// The place in the skill table of what the guest wishes. It stays until the next guest has a wish.
    public int Behaviour_Skill_Id { get; private set; }
    public bool isEmpty => isEnable && Guest == null;
    public bool isWorking => InCharge_Staff != null;

    /// By this number belong together the table's furniture and what is dropped beside it.
    public int id => 10100 + 100 * Number;
    string Key => $"Table_0{Number + 1}";

    public Data_MassageTable(int number, Place place)
    {
        Number = number;
        var box = Boxes.Of("mat");
        Size = new(box.Width, box.Height);
        Pivot = new(.5f, box.Foot / box.Height);
        this.At(place.X, place.Y);
        Add(masseur).At(box.Width / 2 + Masseur.Place.X, box.Foot - Top + Masseur.Place.Y);
        mat = Add(new Sprite("", box.Width, box.Height));
        Offer = Add(new Sprite("prop/sign-table", 150, 190) { On = false }).At(box.Width / 2, box.Foot - 70);
        Bed = Add(new Node()).At(box.Width / 2, box.Foot - Top);
        Add(masseur.Paws).At(masseur.X, masseur.Y);
        Signs = new Node { Size = Size, Pivot = Pivot }.At(X, Y);
        wish = Signs.Add(new Wish()).At(box.Width / 2 + 50, box.Foot - 190);
        ring = Signs.Add(new ServiceRing()).At(box.Width / 2 + 140, box.Foot - 70);
        float[] gaps = X < World.Design.X / 2 ? [-216, -160, -104, -48, 140] : [-160, -104, -48, 140, 200];
        PayPlaces = Array.ConvertAll(gaps, x => Position + new Vector2(x, 0));
        Tap = OpenFurniture;
    }

    /// Over the heads of all who stand in the room: the wish, how far the service has come, and what is said.
    public readonly Node Signs;

    /// Before the table, but neither where whoever works at the next one has his head nor in the aisle.
    public readonly Vector2[] PayPlaces;

    /// Where the guest lies.
    public readonly Node Bed;
    public Node Offer { get; }

    List<Data_MassageObject> Mats => Json_Object_Massage.instance[Key];

    /// Shows the chosen mat, or the place where one could stand. On its first mat guests may lie.
    public void Equip()
    {
        bool opened = !isEnable && Mats.Exists(m => m.get == 1);
        isEnable |= opened;
        mat.Alpha = isEnable ? 1 : Furnishing.Vacant;
        Solid = !isEnable;
        mat.Picture = (Mats.Find(m => m.set == 1) ?? Mats[0]).Picture;
        if (!isEnable || !GameManager.instance.isGameInitialize)
            return;
        Effects.Cloud(mat);
        if (opened)
            WaitingManager.instance.Next_Guest();
    }

    /// The table is his from now on, though he still has to walk here.
    public void Take(Guest_BehaviourTree guest) => wish.SpeaksFor = ring.SpeaksFor = masseur.SpeaksFor = masseur.Paws.SpeaksFor = Guest = guest;

    /// Everything that belonged to the guest is free again.
    void Free()
    {
        Cancel(Calm);
        Calm();
        (Guest, InCharge_Staff) = (null, null);
        wish.On = ring.On = false;
        masseur.End();
        SpeechOff();
        WaitingManager.instance.Next_Guest();
    }

    /// What the guest would like. Wishes weigh more than what everybody gets; who has no wish takes any skill that is learned.
    public void Select_Behaviour(Data_Guest guest)
    {
        var skills = Json_Skill_Massage.instance.Rows;
        var draw = new List<int>();
        if (guest is { Guest_Type: 0, Guest_Massage_01: not 0 })
            for (int i = 0; i < skills.Count; i++)
            {
                var skill = skills[i];
                int chances =
                    (skill is { Skill_massage_public: 1, Skill_massage_get: 1 } ? 1 : 0)
                    + (skill.index == guest.Guest_Massage_01 ? 1 : 0)
                    + (skill.index == guest.Guest_Massage_02 ? 1 : 0)
                    + (skill.index == guest.Guest_Massage_03 ? 1 : 0);
                draw.AddRange(Enumerable.Repeat(i, chances));
            }
        if (draw.Count == 0)
            draw = [.. Enumerable.Range(0, skills.Count).Where(i => skills[i].Skill_massage_get == 1)];
        Behaviour_Skill_Id = draw.Count == 0 ? 0 : World.Chance.Pick(draw);
        wish.Show($"skill/{Behaviour_Skill_Id + 1:00}");
    }

    /// Nobody is free: the guest has to wait a little.
    public void Reservation_Massage()
    {
        SpeechOff();
        wish.Show("icon/clock");
    }

    public void Working_Massage(Data_Staff_Massage staff)
    {
        SpeechOff();
        InCharge_Staff = staff;
        var skill = Json_Skill_Massage.instance.Rows[Behaviour_Skill_Id];
        curTime = 0;
        maxTime = Math.Max(ShortestService, (float)skill.Skill_massage_time / ((float)staff.speed + 1 + (float)Guest!.data_Guest.Guest_Time));
        wish.On = false;
        ring.Begin($"skill/{Behaviour_Skill_Id + 1:00}");
        masseur.Begin($"massage/{staff.type:00}");
        Pace = 1;
        Deeds.Count(Deed.Massage);
    }

    /// A tap on the guest hurries the masseur.
    public void Work_Reaction()
    {
        int shorten = Json_Skill_Massage.instance.Rows[Behaviour_Skill_Id].Skill_Massge_shorten;
        curTime += maxTime * (shorten + 1) / 100;
        ring.Nudge();
        if (Pace > 1)
            return;
        Sfx.Service_Speed.Play();
        Pace = 3;
        masseur.Nudge();
        if (World.Chance.Range(0, 20) <= 1)
            Speech();
        After(1.5, Calm);
    }

    void Calm() => Pace = 1;

    /// The guest's back moves with the paws.
    float Pace
    {
        get => masseur.Pace;
        set
        {
            masseur.Pace = value;
            if (Guest != null)
                Guest.Speed = value;
        }
    }

    /// Called by the room in every tick.
    public void Pass()
    {
        AskForTap();
        if (!isWorking)
            return;
        curTime += World.Step;
        ring.Share = (float)(curTime / maxTime);
        if (curTime >= maxTime)
            Complete_Massage();
    }

    void Complete_Massage()
    {
        // The guest still needs to know the table, the skill and the masseur when he pays.
        Guest!.Complete_Massage();
        Free();
    }

    /// The service can't be given; the guest leaves, angry.
    public void Cancle_Massage()
    {
        var guest = Guest;
        if (InCharge_Staff != null)
            InCharge_Staff.work = 0;
        Free();
        guest?.Cancled();
    }

    void OpenFurniture()
    {
        if (!GameManager.instance.PlayerIsFree)
            return;
        this.Punch();
        UI_Facility.Go_Menu_Detail(MassageManager.instance.Room, Key);
    }
}
