using System.Globalization;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

// What the player sees of the ledger: the counters, and what flies to them.
public sealed partial class ResourcesManager
{
    public readonly Wallet Wallet;

    /// <summary>Where things fly, over everything else.</summary>
    public readonly Node Sky;

    public ResourcesManager()
    {
        Grow = new(1);
        Wallet = Add(new Wallet(() => Popup_Open_Store(UI_IAPStore.Crystals)) { Grow = new(1) });
        // The medal can be tapped over a screen as well.
        Add(new HonorNews()).At(540, 246);
        Sky = Add(new Node { Grow = new(1) });
    }

    public void Tick()
    {
        bool quests = World.Screens.Visible.Any(s => s is UI_Quest);
        var room = ScreenControl.instance.Here;
        var dealt = World.Screens.Visible.OfType<IDeals>().LastOrDefault()?.DealsIn;
        Wallet.ShowShared(dealt ?? (room.Open && !quests ? room.Plan.Money : null));
    }

    /// <summary>0 puts the counters behind the screens, 2 back in front.</summary>
    public void SortLayer_Resources(int layer) => (layer > 0 ? World.Screens.Front : UIManager.instance).Add(this);

    /// <summary>"+ 340" rises from a point of the screen and fades.</summary>
    public void Show_Gain(Vector2 at, double amount)
    {
        var text = Sky.Add(new Label(Type.Gain, "+ " + amount.ToString("0.#", CultureInfo.InvariantCulture)));
        float half = text.Needs.X / 2 + 10;
        text.Position = text.PositionAt(at with { X = Math.Clamp(at.X, half, World.Design.X - half) });
        // A second gain at the same place rises above the first.
        while (Sky.Children.Any(other => other != text && other is Label && Near(other.Position, text.Position)))
            text.Y -= 50;
        text.Punch(.2f, .3f);
        text.MoveTo(text.Position - new Vector2(0, Room.Step), 1.5f, Ease.OutQuad);
        text.FadeTo(0, .6f).After(.9f).Then(text.Destroy);
    }

    static bool Near(Vector2 a, Vector2 b) => MathF.Abs(a.X - b.X) < 130 && MathF.Abs(a.Y - b.Y) < 48;

    /// <summary>The large store, opened at one of its tabs. Nobody leaves a game for it, a guest who waits for an answer, or what he is
    /// being given.</summary>
    public void Popup_Open_Store(int tab)
    {
        var open = World.Screens.Visible.ToArray();
        if (
            open.Any(s =>
                s is UI_Popup_Attendance or UI_Popup_Present or UI_Popup_Poster or UI_IAPStore_OpenPackage or UI_SpecialGuest or Minigame
                || s is Popup popup && popup.Refuses()
            )
        )
            return;
        // The card of a fish, for one, is still part of fishing.
        if (!GameManager.instance.PlayerIsFree)
        {
            GameManager.instance.Refuse();
            return;
        }
        foreach (var screen in open.Where(s => s.Name != "UI-Popup_Report_Result"))
            screen.Hide(Closing.Replaced);
        // Some of them would have shown what the player has won.
        ItemManager.instance.Settle();
        Kit.Click();
        UIManager.Open<UI_IAPStore>().IAPStore_SelectTap(tab);
    }
}
