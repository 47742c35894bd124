using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The reception earns apples by itself, as many as the resort is pretty, until its till is full.</summary>
public sealed class Data_Counter : Manager<Data_Counter>, ITicks
{
    readonly Node till;
    readonly Label amount = new(Type.Name);
    float appleTime;

    public Data_Counter(Sprite counter)
    {
        (Solid, Size, Pivot, Touch) = (true, new(counter.Size.X, 150), new(.5f, 1), new Touch(this, Open, counter));
        this.At(counter.X, counter.Y + 1);
        till = Add(new Skin("speech", 190, 92) { SpeaksFor = this, On = false }).At(counter.Size.X / 2 + 124, 10);
        till.Add(amount).Position = new(0, -12);
    }

    static Data_User User => Json_UserData.instance.UserData;
    static int Most => Json_Object_Massage.instance.Get_MaxApple();

    /// <summary>Apples a minute: everything pretty that the player owns, in use or not.</summary>
    public int Cur_AppleValue { get; private set; }

    public void SetCur_AppleValue() => Cur_AppleValue = CounterRate.Sum();

    /// <summary>None for a till that doesn't fill.</summary>
    public double? SecondsToFull =>
        Cur_AppleValue > 0 && User.UserData_Counter_Apple < Most ? (Most - (int)User.UserData_Counter_Apple) / Cur_AppleValue * 60 : null;

    protected override void Start() => SetCur_AppleValue();

    public void Check_Offline_Apple()
    {
        SetCur_AppleValue();
        Earn(Math.Floor(TimeManager.instance.offline_time / 60));
    }

    void Earn(double minutes)
    {
        User.UserData_Counter_Apple = Math.Min(Most, User.UserData_Counter_Apple + Cur_AppleValue * minutes);
        Json_UserData.instance.Save();
    }

    /// <summary>A gift for who is to learn what the till is for; it may be fuller than it could get by itself.</summary>
    public void Get_Guide_Apple()
    {
        User.UserData_Counter_Apple += 500;
        Json_UserData.instance.Save();
    }

    public void Tick()
    {
        if (!GameManager.instance.isGameInitialize)
            return;
        if ((appleTime += (float)World.Step) >= 60)
        {
            appleTime = 0;
            Earn(1);
        }
        till.On = User.UserData_Counter_Apple > 0;
        if (till.On)
            amount.Text = Texts.Icon("Icon_Apple") + " " + Calcuration_Value.Change_Value(User.UserData_Counter_Apple);
    }

    static void Open()
    {
        Sfx.Touch.Play();
        if (User.UserData_Counter_Apple > 0)
            UIManager.Open<UI_Popup_CounterReward>();
    }
}
