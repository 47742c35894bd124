/*
 * Builds a tablet whose screen holds a logo, a fish icon and a loading gauge, then slides sheets
 * over them from the right. Arriving starts a chain: the spin ends in the gauge run, which ends in
 * the grid of fish, which gets a callback that opens a fish's page. The two nullable fields tell
 * how far this has come: both are null while loading, book is set from then on, and page is set
 * only while a fish is open.
 */
using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Harold's tablet. It comes spinning, thinks for a moment, and shows his book of fish.</summary>
[Popup("UI-Popup_Fishing_Tablet")]
public sealed class UI_Popup_Fishing_Tablet : Popup
{
    const float Tablet_Time = .7f;
    const int Tablet_RotateCount = 2;
    static readonly Vector2 glass = new(760, 1230);

    readonly Node screen = new() { Size = glass, Clips = true };
    readonly Gauge loading = new(420, "lagoon", 30);
    readonly Stack Apps_Bottom_Taps = Row();
    GridOfFish? book;
    Node? page;

    protected override Node Layout()
    {
        Apps_Bottom_Taps.Add(new RoundButton("left", "cream", Back_Apps, 84));
        Apps_Bottom_Taps.Add(Button("Fishing_Book", () => SelectTap(0), Tone.Use, 280));
        Apps_Bottom_Taps.Add(Button("Fishing_Boss", () => SelectTap(1), Tone.Quiet, 280));
        var body = new Skin("tablet", glass.X + 100, glass.Y + 300) { Solid = true };
        screen.Add(new Skin("tablet-logo") { Grow = new(1) });
        screen.Add(Icon("fish", 300)).Position = new(0, -80);
        screen.Add(loading).Position = new(0, 160);
        body.Add(screen).Position = new(0, -50);
        body.Add(Apps_Bottom_Taps).At(body.Size.X / 2, body.Size.Y - 126);
        Apps_Bottom_Taps.Alpha = 0;
        return body;
    }

    protected override Tween Arrive()
    {
        Sfx.Fishing_Tablet_Open.Play();
        Front.Y = -1500;
        Front.MoveTo(default, Tablet_Time, Ease.OutCubic);
        return Spin(.3f, 1).Then(Running_Apps);
    }

    protected override Tween Depart()
    {
        Front.MoveTo(new(0, -1800), Tablet_Time, Ease.InCubic);
        return Spin(1, .3f);
    }

    /// <summary>About its upright axis, as it grows or shrinks.</summary>
    Tween Spin(float from, float to) =>
        Front.Over(Tablet_Time, t =>
        {
            // Only the width follows the cosine, so it passes through zero and mirrors. Two whole
            // turns end at a cosine of 1, facing front. On arrival at t = .25 the size is .475 and
            // the cosine is -1, so the tablet shows mirrored.
            float size = from + (to - from) * t;
            Front.Scale = new(size * MathF.Cos(t * Tablet_RotateCount * MathF.Tau), size);
        });

    void Running_Apps() => loading.Over(.6f, t => loading.Share = t, Ease.InCirc).Then(On_Apps_Dictionary);

    void On_Apps_Dictionary()
    {
        Apps_Bottom_Taps.FadeTo(1, .3f);
        book = Slide(new GridOfFish(glass, On_Apps_Infomation));
    }

    /// <summary>From the right, over what was there.</summary>
    T Slide<T>(T next)
        where T : Node
    {
        var sheet = screen.Add(new Skin("inset", glass.X, glass.Y) { Solid = true, Position = new(glass.X, 0), Kids = [next] });
        sheet.MoveTo(default, .4f, Ease.OutCubic);
        return next;
    }

    /// <summary>
    /// Slide runs only while page is null, so a second tap on the grid can't stack another sheet.
    /// </summary>
    public void On_Apps_Infomation(Data_Fishes fish) => page ??= Slide(new FishPage(fish, glass.Y - 20));

    void SelectTap(int id)
    {
        Click();
        if (id == 0)
            ReturnPage_Normal();
        else
            Tell("Popup_Fishery_Message_14");
    }

    void ReturnPage_Normal()
    {
        // The parent is the sheet that Slide wrapped round the page; moving the page alone would
        // leave its background behind.
        if (page?.Parent is not { } sheet)
            return;
        page = null;
        book!.Refresh();
        sheet.MoveTo(new(glass.X, 0), .3f).Then(sheet.Destroy);
    }

    void Back_Apps()
    {
        // Goes back one level at a time: first the page, then the tablet. While the gauge still
        // runs both are null and nothing happens.
        if (page != null)
        {
            Click();
            ReturnPage_Normal();
        }
        else if (book != null)
            Close();
    }
}
