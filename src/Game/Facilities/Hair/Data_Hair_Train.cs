using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The toy train. Sent off by a tap it drives out of the room on the right, and two hours later it comes home from the left with something.
/// What it does follows from the two values that are saved: the time until it is back, and what it has brought.</summary>
public sealed class Data_Hair_Train : Manager<Data_Hair_Train>, IFurnished
{
    const double Trip = 7200,
        BackAt = .1;

    /// <summary>What each train after the first adds to all that is brought home.</summary>
    public const double More = .3;
    const float Drive = 10,
        Gone = 900;

    readonly Sprite train;
    public readonly SavedTimer Timer;
    readonly TimeSign sign;
    readonly Bubble brought = new(120, 128, 74);
    readonly Emitter smoke = new()
    {
        Pictures = ["fx/puff"],
        Rate = 0,
        Large = 36,
        LargeSpread = 12,
        Life = 1.1f,
        Speed = new(-30, -60),
        SpeedSpread = new(16, 16),
    };
    readonly Vector2 home;
    bool drives;

    static Data_User User => Json_UserData.instance.UserData;
    static ref int Reward => ref User.UserData_TrainAdventure_Reward;

    public Node Offer { get; } = new();

    /// <summary>The train, or the sign that tells when it is back.</summary>
    public Node Shown => sign.On ? sign : train;
    public bool isEnable => Trains.Exists(t => t.get == 1);
    static List<Data_HairObject> Trains => Json_Object_Hair.instance["Hair_Train"];

    public Data_Hair_Train(Room room)
    {
        var place = room.Plan.Places.First(p => p.Family == "train");
        var box = Boxes.Of("train");
        home = new(place.X, place.Y);
        // It stands behind everybody who walks here.
        this.At(0, place.Y);
        train = Add(new Sprite("", box.Width, box.Height) { Pivot = box.Pivot, Solid = true }).At(home.X, 0);
        Timer = new(() => ref User.UserData_TrainAdventure_Time, Json_UserData.instance.Save)
        {
            Ended = Return,
            Notice = new("Push_Message_Train_Title", "Push_Message_Train_00"),
        };
        train.Add(smoke).At(train.Size.X * .82f, 20);
        train.Add(brought).At(train.Size.X / 2, 30);
        brought.SpeaksFor = train;
        train.Touch = new Touch(train, Tap);
        // Beside what the wig stand has to say.
        sign = room.Signs.Add(new TimeSign(Timer, "UI-Popup_Train_AD") { On = false }).At(home.X - 200, home.Y - 60);
    }

    /// <summary>Another train was chosen, or the resort has just opened: then what it has brought drives in with it.</summary>
    public void Equip()
    {
        bool stoodThere = brought.On;
        Show();
        if (brought.On && !stoodThere)
            Return();
        else if (isEnable && Waits && GameManager.instance.isGameInitialize)
            Effects.Cloud(train);
    }

    /// <summary>The chosen train's picture, with something on its wagons.</summary>
    public static string Model => (Trains.Find(t => t.set == 1) ?? Trains[0]).Picture;

    void Show()
    {
        train.Picture = Reward == 0 ? "empty" + Model : Model;
        train.On = drives || Waits;
        train.Alpha = isEnable ? 1 : Furnishing.Vacant;
        sign.On = Timer.Runs && !drives;
        brought.On = Waits && Reward != 0;
    }

    /// <summary>What it has brought: apples, crystals or wool.</summary>
    public static Money Kind =>
        Reward switch
        {
            2 => Money.Crystal,
            3 => Money.Wool,
            _ => Money.Apple,
        };

    /// <summary>More trains carry more, and apples grow with the player's Honor.</summary>
    public static int Worth
    {
        get
        {
            double more = More * Trains.Skip(1).Count(t => t.get == 1);
            int plain =
                Kind == Money.Apple ? 20 * (int)User.UserData_Honor
                : Kind == Money.Crystal ? 30
                : 50;
            return plain + (int)(more * plain);
        }
    }

    /// <summary>It stands at home and answers a tap.</summary>
    public bool Waits => !drives && !Timer.Runs;

    void Tap()
    {
        if (!Waits)
            return;
        if (!isEnable)
            UI_Facility.Go_Menu_Detail(ScreenControl.instance[RoomNumber.Hair], "Hair_Train");
        else if (Reward != 0)
        {
            Kit.Click();
            UIManager.Open<UI_Popup_Train_Adventure>();
        }
        else
            Action_Train();
    }

    void Action_Train()
    {
        Sfx.Object_Train.Play();
        Deeds.Count(Deed.TrainSent);
        Timer.Begin(Trip);
        Go(home.X + Gone);
    }

    /// <summary>What it brings is settled at once, so that nobody can lose it on the way in.</summary>
    void Return()
    {
        if (Reward == 0)
        {
            Reward = World.Chance.Range(1, 4);
            Json_UserData.instance.Save();
        }
        Sfx.Object_Train.Play();
        train.X = home.X - Gone;
        Go(home.X);
    }

    void Go(float to)
    {
        drives = true;
        Show();
        smoke.Rate = 4;
        train.MoveTo(new(to, 0), Drive, Ease.InOutCubic).Then(Arrive);
    }

    void Arrive()
    {
        (drives, smoke.Rate) = (false, 0);
        train.X = home.X;
        Show();
        if (brought.On)
            brought.Show($"icon/{Kind.Icon}");
    }

    /// <summary>An ad brings it home sooner.</summary>
    public void Sooner()
    {
        if (Timer.Runs)
            Timer.Begin(BackAt);
    }

    /// <summary>The player takes what it has brought, once or twice over, and it can leave again.</summary>
    public void Unload(int times) =>
        ResourcesManager.instance.Get_TrainAdventure_Reward(Kind, Worth * times, train.Middle, Show);
}
