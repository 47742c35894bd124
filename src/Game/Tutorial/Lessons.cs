/*
 * Holds the script of the tutorial as the table All, with the small facts and scene-setting
 * coroutines its entries draw on. TutorialManager takes the first lesson that isn't done and whose
 * time has come, runs Before, lets somebody speak, asks Next every frame what to light until Goal
 * holds, and then runs After. No progress is kept here: goals read the managers and tables afresh,
 * so a lesson cut short by closing the game is simply taught again. The coroutines must therefore
 * cope with a scene that is already half set.
 */
using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Everything that is taught, in its order.</summary>
public static class Lessons
{
    /// <summary>With this one the resort opens for everybody.</summary>
    public const int Last = 10800;

    /// <summary>
    /// These are properties and not fields, and the table below holds lambdas and method names. So
    /// building All touches no manager, and each read gets the instance of that moment.
    /// </summary>
    static GameManager Game => GameManager.instance;
    static UIManager Hud => UIManager.instance;
    static ScreenControl Rooms => ScreenControl.instance;
    /// <summary>
    /// Lesson 20000 has this one bought. The lessons after it fall back on it when no cushion is
    /// empty or no masseur sleeps. The index throws on an empty list.
    /// </summary>
    static Data_Rest_Cushion Cushion => RestManager.instance.List_Cushions[0];

    /// <summary>Where a masseur sleeps.</summary>
    static Data_Rest_Cushion? Bed => RestManager.instance.List_Cushions.FirstOrDefault(c => c.Staff?.Kind == StaffKind.Massage);
    /// <summary>
    /// May be empty. Lesson 20000 therefore asks Any() before All(), since All() is true of an
    /// empty list and the staff would count as tired before there are any.
    /// </summary>
    static IEnumerable<Data_Staff> Masseurs => StaffKind.Massage.Roster.Where(s => s.get == 1);
    /// <summary>
    /// A pooled guest counts once he is on and has a target; until then this is null, as if nobody
    /// had come.
    /// </summary>
    static Guest_BehaviourTree? Guest => Pooling_Guest.instance.List_Guest.FirstOrDefault(g => g is { On: true, Target: not null });
    /// <summary>
    /// Experience or a level above the first is enough, so a skill at level 2 with experience 0
    /// still counts as paid.
    /// </summary>
    static bool Paid => Json_Skill_Massage.instance.Rows.Exists(s => s.Skill_massage_exp > 0 || s.Skill_massage_lv > 1);

    /// <summary>The first that everybody can make.</summary>
    static Data_Wig Wig => Json_Hair_Wig.instance.Rows[0];

    /// <summary>The first is on the house.</summary>
    static Data_Waterpark_Clothes Suit => ClothShop.Suits.Clothes[0];

    /// <summary>
    /// First throws if the wearer has no outfit of this kind, so a suit without a wearer can't be
    /// asked about here.
    /// </summary>
    static Outfit InCloset => Wardrobe.Of(ClothShop.Wearer(Suit)!).First(outfit => outfit.Kind == Wardrobe.Suit);

    /// <summary>
    /// Null when the floor is clean. Lesson 70000 begins when this finds something, and lights it
    /// before any gift.
    /// </summary>
    static Node? Trash => Rooms[RoomNumber.Massage].Drops.Below<Data_Trash>().FirstOrDefault();

    /// <summary>What the player has done at least once, as the achievements count it.</summary>
    static bool HasCleaned => Counted(Goal.Trash);
    /// <summary>
    /// Lesson 20200 accepts this or an empty Bed: if the sleeper has been woken meanwhile, there is
    /// nobody left to listen to and the lesson must still end.
    /// </summary>
    static bool HasListened => Counted(Goal.Chats);
    /// <summary>
    /// Needed beside the check for drops in lesson 40200, because nothing lies in the park before
    /// the first swim either.
    /// </summary>
    static bool HasBathed => Counted(Goal.Swims);
    static bool HasFished => Counted(Goal.Fish);
    /// <summary>
    /// Lets lesson 60000 begin with no rod worn out. Its goal then holds at once, so it is marked
    /// done without a word.
    /// </summary>
    static bool HasRepaired => Counted(Goal.Repairs);

    static bool Counted(Goal goal) => Json_Achievement_Quest.instance.Counted(goal) > 0;

    /// <summary>
    /// The order carries meaning. A lesson without Begins comes when the one right above it is
    /// done, as 20500 does after 20400, so inserting or moving an entry changes when its neighbour
    /// starts. The id gives the course: 20300 / 10000 = 2, and when a lesson ends the search goes
    /// on within its course alone. The first entry is also the one whose talk can be skipped.
    /// </summary>
    public static readonly Lesson[] All =
    [
        // The resort opens.
        new(10000)
        {
            // If the goal holds before the lesson starts, Before, the talk and After are all
            // passed over. A later lesson can't rely on them having run, which is why 10500 goes
            // to the massage room again although 10400 has just led there.
            Before = Welcome,
            Next = () => Piece(RoomPlan.Massage, "Table_01"),
            Goal = () => MassageManager.instance.List_Massage[0].isEnable,
            After = () => Pause(.7),
            Asked = "Tutorial3-2_FocusMat",
            Event = "Tutorial_Complete_01_BuyMat",
        },
        new(10100)
        {
            Shows = () => ResourcesManager.instance.Wallet[Money.Honor],
            Asked = "Tutorial3-1_NextTutorial",
            Event = "Tutorial_Complete_02_Honor",
        },
        new(10200)
        {
            Next = () => Towards.Room(RoomNumber.Rest) ?? Towards.Desk(StaffKind.Massage),
            Goal = () => StaffKind.Massage.Hired > 0 || Towards.Front<UI_Staff_Employee>() != null,
        },
        new(10300)
        {
            Before = AtTheDesk,
            Next = () => Towards.Room(RoomNumber.Rest) ?? Towards.Desk(StaffKind.Massage),
            Goal = () => StaffKind.Massage.Hired > 0,
            Event = "Tutorial_Complete_03_Employee",
        },
        new(10400) { After = () => Go(RoomNumber.Massage) },
        new(10500)
        {
            Before = () => Go(RoomNumber.Massage),
            Next = () => Towards.Room(RoomNumber.Massage) ?? Towards.Skill(SkillId.HotStones),
            Goal = () => Json_Skill_Massage.instance.GetData_Skill(SkillId.HotStones).Skill_massage_get == 1,
            Event = "Tutorial_Complete_04_MassageSkill",
        },
        new(10600)
        {
            Before = () => Go(RoomNumber.Massage),
            Next = () => Pooling_Guest.instance.List_Guest.Any(g => g.On) ? null : Hud.Btn_Promote,
            Goal = () => Paid || Guest is { Prepared: true },
            Event = "Tutorial_Complete_05_Promote",
        },
        new(10700)
        {
            Before = FirstGuest,
            Next = Massage,
            Goal = () => Paid && Towards.Drop(RoomNumber.Massage) == null,
            After = () => Pause(.8),
            Asked = "NewTutorial_8_FirstMassage",
            Event = "Tutorial_Complete_06_Massage",
        },
        new(10800) { After = HowToPlay, Event = "Tutorial_Complete_07" },
        // The staff are tired for the first time.
        new(20000)
        {
            Begins = () => Masseurs.Any() && Masseurs.All(s => s.Exhausted || s.Sleeps),
            Before = Yawn,
            Next = () => Towards.Room(RoomNumber.Rest) ?? Piece(RoomPlan.Rest, "Cushion_01", Cushion),
            Goal = () => Cushion.isEnable,
            After = () => Pause(.5),
        },
        new(20100)
        {
            Before = () => Go(RoomNumber.Rest),
            Next = () => Towards.Room(RoomNumber.Rest) ?? Towards.Nap(RestManager.instance.List_Cushions.FirstOrDefault(c => c.isEmpty) ?? Cushion),
            Goal = () => Masseurs.Any(s => s.Sleeps),
            After = () => Pause(.8),
        },
        new(20200)
        {
            Before = Murmur,
            Next = () => Towards.Room(RoomNumber.Rest) ?? Dream(),
            Goal = () => (HasListened || Bed == null) && Towards.Front<UI_Popup_Rest_SpeechBox>() == null && Towards.Drop(RoomNumber.Rest) == null,
        },
        new(20300) { Before = () => Go(RoomNumber.Rest), After = Crowd },
        new(20400)
        {
            Before = () => Go(RoomNumber.Rest),
            Next = () => Towards.Room(RoomNumber.Rest) ?? Towards.Waking(Bed ?? Cushion),
            Goal = () => Masseurs.Any(s => !s.Sleeps && !s.Exhausted),
            After = () => Pause(.5),
            Event = "Re2_Tutorial_03_RestInstant",
        },
        new(20500),
        // The salon has a stand for wigs. Lessons of a room wait until the player is there.
        new(30000)
        {
            Begins = AtTheStand,
            Before = () => Go(RoomNumber.Hair),
            Next = () => Towards.Room(RoomNumber.Hair) ?? Towards.Craft(Wig),
            Goal = () => Wig.Crafting || Wig.Hair_Wig_Exp > 0,
            After = () => Pause(.7),
        },
        new(30100)
        {
            Begins = AtTheStand,
            Next = () => Wig.Crafting ? null : Towards.Room(RoomNumber.Hair) ?? Towards.Display(Wig),
            // There is none left when it has been sold already.
            Goal = () => !Wig.Crafting && (Wig.Hair_Wig_Value == 0 || Data_Hair_SaleStand.Check_Salestand()),
            After = () => Pause(.5),
        },
        new(30200) { Begins = AtTheStand },
        // The waterpark is open: somebody needs something to wear, and shows it.
        new(40000)
        {
            Begins = InThePark,
            Before = () => Go(RoomNumber.Waterpark),
            Next = () => Towards.Room(RoomNumber.Waterpark) ?? Towards.Cloth(ClothShop.Suits, Suit),
            Goal = () => Suit.Get == 1,
            After = () => Pause(1.6),
        },
        new(40100)
        {
            Begins = InThePark,
            Before = HangUp,
            Next = () => Towards.Closet(ClothShop.Wearer(Suit)!, InCloset.Name),
            // Who hasn't come yet has no page of his own.
            Goal = () => Suit.Notice != 1 && InCloset.Worn || ClothShop.Wearer(Suit) is not { Guest_Get: 1 },
            After = TryOn,
        },
        new(40200)
        {
            Begins = InThePark,
            Before = FirstBather,
            Next = () => Towards.Room(RoomNumber.Waterpark) ?? Towards.Drop(RoomNumber.Waterpark),
            Goal = () => HasBathed && Towards.Drop(RoomNumber.Waterpark) == null,
            After = () => Pause(.8),
        },
        new(40300) { Begins = InThePark },
        // The dock is open.
        new(50000)
        {
            Begins = AtTheDock,
            Before = () => See(FishingManager.instance.Shop.Plot),
            Next = () => Towards.Floor(),
            Goal = () => Building.Shop.Stands,
            After = () => Pause(1.5),
        },
        new(50100)
        {
            Begins = AtTheDock,
            Before = () => See(FishingManager.instance.Shop.Rods),
            Next = () => Towards.Rod(FishingManager.instance.Lines[0]),
            Goal = () => FishingManager.instance.Lines[0].InUse != null,
            After = LeaveShop,
        },
        new(50200)
        {
            Begins = AtTheDock,
            Before = () => See(FishingManager.instance.Shop.Stall),
            Next = () => Towards.Bait(Json_Fishing_Bait.instance.Rows[0]),
            Goal = () => Json_Fishing_Bait.instance.Rows[0].Owned,
            After = LeaveShop,
        },
        new(50300)
        {
            Begins = AtTheDock,
            Before = () => See(FishingManager.instance.Shop.Stall),
            Next = () => new Step(Rooms[RoomNumber.Dock], "Lesson_Hint_Slide") { Slides = true },
            Goal = () => Rooms.Along >= FirstChair.X - World.Design.X / 2 - 60,
            After = () => See(FirstChair),
        },
        new(50400)
        {
            Begins = AtTheDock,
            Before = () => See(FirstChair),
            Next = () => Piece(RoomPlan.Dock, "Fishing_Chair_01"),
            Goal = () => FirstChair.isEnable,
            After = () => Pause(.7),
        },
        new(50500)
        {
            Begins = AtTheDock,
            Before = FirstFisher,
            Next = () => FirstChair.Bites ? FirstChair : null,
            Goal = () => HasFished && !FishingManager.instance.isFishing && Towards.Front<UI_Popup_Fishing_Result>() == null,
            After = () => Pause(.8),
        },
        new(50600) { Begins = AtTheDock, After = Invitations },
        // For the first time no rod holds any more.
        new(60000)
        {
            // Whoever has had some repaired needn't be told.
            Begins = () => AtTheDock() && (WornOut != null || HasRepaired),
            Before = () => See(FishingManager.instance.Shop.Rods),
            Next = () => Towards.Repair(WornOut!),
            Goal = () => WornOut == null,
            After = LeaveShop,
        },
        new(60100),
        // What comes in its own time.
        new(70000)
        {
            Begins = () => HasCleaned || Trash != null,
            Before = () => Go(RoomNumber.Massage),
            Next = () => Trash ?? Towards.Drop(RoomNumber.Massage, gift: true),
            Goal = () => (HasCleaned || Trash == null) && Towards.Drop(RoomNumber.Massage, gift: true) == null,
        },
        // Whoever has a report about it reads that first.
        new(80000) { Begins = () => Json_Report.instance[Report.NewForOld].Report_Get == 1 && !Surprises.instance.HasNews },
    ];

    /// <summary>The first piece of a kind.</summary>
    static Node? Piece(RoomPlan room, string key, Node? place = null) => Towards.Piece(room.Kind(key), room.Furniture()[key][0], place);

    /// <summary>
    /// Gives a plain wait the form that After asks for. The light is off by then, but the lesson is
    /// marked done, its event sent and the next one begun only when the time is over.
    /// </summary>
    static IEnumerator Pause(double seconds)
    {
        yield return Wait.Seconds(seconds);
    }

    /// <summary>To a room, without any screen over it.</summary>
    static IEnumerator Go(int room)
    {
        // Comes before the check of the room, so that screens close even when the player is there
        // already.
        World.Current.Screens.HideAll();
        if (Rooms.Room_Num == room)
            yield break;
        Rooms.Send(Rooms[room]);
        // A fixed time, not a wait for the arrival. Lessons whose Next starts with Towards.Room
        // show the way back if the player is elsewhere afterwards.
        yield return Wait.Seconds(.5);
    }

    static IEnumerator Welcome()
    {
        World.Current.Platform.Log.Say("Tutorial Base Start");
        TitleScene.Once("Tutorial_Welcom", "Re2_Tutorial_01_Welcome");
        Sfx.Service_Start.Play();
        MassageManager.instance.Welcome();
        yield return Wait.Seconds(.6);
    }

    static IEnumerator AtTheDesk()
    {
        // Lesson 10200 usually ends because this screen has come up. Go would close it again, so
        // it must be left alone here.
        if (Towards.Front<UI_Staff_Employee>() != null)
            yield break;
        yield return Go(RoomNumber.Rest);
        // Reached when 10200 was done earlier and the screen has been closed since, for instance
        // by leaving the game.
        UIManager.Open<UI_Staff_Employee>();
        yield return Wait.Seconds(.4);
    }

    /// <summary>Somebody lies there and waits, also when the game was closed while he came.</summary>
    static IEnumerator FirstGuest()
    {
        yield return Go(RoomNumber.Massage);
        // A guest called in lesson 10600 is kept. That lesson can also end by Paid, with nobody
        // there.
        if (Guest == null)
            Game.Spawn_Guest_Tutorial();
        // No guest at all doesn't match either, so the talk waits until he has come and lies
        // ready.
        yield return Wait.Until(() => Guest is { GS: Guest_State.Prepared or Guest_State.Served });
    }

    /// <summary>
    /// The guest goes before the pay: ready he is lit plainly, while served with a hint, and only
    /// then is a drop pointed to. In any other state, or with nobody there, the step is empty and
    /// the light stays off. When the last drop is picked up, the goal of 10700 holds.
    /// </summary>
    static Step Massage() =>
        Guest switch
        {
            { GS: Guest_State.Prepared } guest => new Step(guest),
            { GS: Guest_State.Served } guest => new Step(guest, "Lesson_Hint_Hurry"),
            _ when Towards.Drop(RoomNumber.Massage) is { } drop => new Step(drop, "Lesson_Hint_Collect"),
            _ => default,
        };

    /// <summary>Whoever listens is thanked.</summary>
    static Step Dream() =>
        Towards.Front<UI_Popup_Rest_SpeechBox>() != null ? default
        : Towards.Drop(RoomNumber.Rest) is { } honor ? new Step(honor, "Lesson_Hint_Honor")
        : (Step)Bed?.Speech;

    static IEnumerator HowToPlay()
    {
        var page = UIManager.Open<UI_Popup_HowtoPlay>();
        // Lesson 10800 is marked done after this, and that is what completes the tutorial. So the
        // resort opens once the page has been closed.
        yield return Wait.Until(() => !page.Visible);
        page.World.Platform.Analytics.Send("GuideQuest_00_Complete");
        page.World.Platform.Attribution.Send("TG_Tutorial_End");
    }

    static IEnumerator Yawn()
    {
        TitleScene.Once("Tutorial_RestStart", "Re2_Tutorial_00_RestStart");
        // The talk takes place among the massage tables. Afterwards Next leads by the arrows to
        // the rest room and then to the cushion.
        yield return Go(RoomNumber.Massage);
    }

    /// <summary>Whoever sleeps has something to say.</summary>
    static IEnumerator Murmur()
    {
        yield return Go(RoomNumber.Rest);
        // Does nothing if nobody sleeps or the speech is already showing.
        if (Bed is { Speech.On: false } bed)
            bed.OnSpeech();
    }

    /// <summary>One after the other comes in by the door.</summary>
    static IEnumerator Crowd()
    {
        yield return Go(RoomNumber.Massage);
        // Seven calls .35 seconds apart take 2.45 seconds; with the 1.5 below, almost four pass
        // before lesson 20300 is done. The next one then goes back to the rest room.
        for (int i = 0; i < 7; i++)
        {
            Game.Check_Spawn_Guest();
            yield return Wait.Seconds(.35);
        }
        yield return Wait.Seconds(1.5);
    }

    /// <summary>
    /// Asked before each lesson of the course, not during one. Whoever walks out between two
    /// lessons gets the next when he is back; whoever walks out within one is led back by the
    /// arrows.
    /// </summary>
    static bool AtTheStand() => Rooms.Room_Num == RoomNumber.Hair && Data_Hair_SaleStand.instance.isEnable;

    static bool InThePark() => Rooms is { Room_Num: RoomNumber.Waterpark, Here.Open: true };

    static bool AtTheDock() => Rooms is { Room_Num: RoomNumber.Dock, Here.Open: true };

    /// <summary>
    /// Lesson 50300 compares the room's scroll with this place. With the chair at X 2000 and a
    /// design width of 1000, say, it ends at 2000 - 500 - 60 = 1440, and See then brings the chair
    /// into view.
    /// </summary>
    static Data_Fishing_Chair FirstChair => FishingManager.instance.List_Fishing_Chair[0];

    /// <summary>A chair whose rods hold no more.</summary>
    static RodLine? WornOut => Array.Find(FishingManager.instance.Lines, line => line is { Most: > 0, Left: 0, Repair: 0 });

    /// <summary>One sees what one has got, and the lesson goes on outside.</summary>
    static IEnumerator LeaveShop()
    {
        yield return Wait.Seconds(1.3);
        // Lesson 60100 has no Before, so without this its talk would be held over the open shop.
        World.Current.Screens.HideAll();
    }

    /// <summary>Brings a place of the dock into sight.</summary>
    static IEnumerator See(Node thing)
    {
        World.Current.Screens.HideAll();
        // Names no room, unlike Go. The lessons that use this begin at the dock.
        Rooms.Bring(thing);
        yield return Wait.Seconds(.6);
    }

    /// <summary>Somebody comes to fish, also when the game was closed while he did.</summary>
    static IEnumerator FirstFisher()
    {
        yield return See(FirstChair);
        // Without this check a lesson taught again would bring a second fisher. Nobody waits for
        // him here: Next gives nothing until the chair has a bite, so the light stays off so long.
        if (!Pooling_Guest.instance.List_Guest_Fishing.Exists(guest => guest.On))
            Pooling_Guest.instance.GetPooled_Guest_Fishing().Invite_Guest_Tutorial();
    }

    /// <summary>From now on the player can call guests to the dock.</summary>
    static IEnumerator Invitations()
    {
        Hud.Btn_Promote.On = true;
        // Makes the method an iterator, as After needs one; there is nothing to wait for.
        yield break;
    }

    /// <summary>What was bought is worn at once. This time the player puts it on.</summary>
    static IEnumerator HangUp()
    {
        yield return Go(RoomNumber.Waterpark);
        // The goal wants the suit worn and its Notice no longer 1, so a suit put on by the
        // purchase doesn't end the lesson beforehand. One that hangs already is left alone, as
        // Switch would put it on.
        if (InCloset is { Worn: true } suit)
            suit.Switch();
    }

    /// <summary>The closet is the player's for as long as he likes.</summary>
    static IEnumerator TryOn()
    {
        // Looks at the frontmost screen alone, so another screen on top of the closet ends the
        // wait too.
        yield return Wait.Until(() => Towards.Front<UI_Guest_Closet>() == null);
    }

    /// <summary>Nobody else may come in before him, also when the game was closed while he swam.</summary>
    static IEnumerator FirstBather()
    {
        yield return Go(RoomNumber.Waterpark);
        // Counts whoever is in the park, so a bather still there is kept and no second one is
        // sent. The second below isn't tied to his swim; until he leaves something to pick up,
        // nothing is lit.
        if (WaterparkManager.instance.guest_count == 0)
            Game.Spawn_Guest_Tutorial_Waterpark();
        yield return Wait.Seconds(1);
    }
}
