/*
 * Shows a present large over a dark sheet; a tap closes it after half a second, and otherwise it
 * leaves by itself after 3.2 seconds.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A thing gets its moment: worn, sat upon, waving. It goes by itself, or with a tap.</summary>
public sealed class Moment : Button
{
    /// <summary>
    /// In seconds. Until Least is over Tap has no handler, so an early tap can't close it.
    /// </summary>
    const double Least = .5,
        Stays = 3.2;

    public Moment(Present present)
    {
        Grow = new(1);
        Add(new Sprite { Picture = "white", Grow = new(1), Tint = Rgba.Hex("#2A1B3FB8") });
        Add(Kit.Rays()).At(540, 860);
        var thing = Add(present.Show(new(760, 600))).At(540, 860);
        thing.Scale = default;
        thing.ScaleTo(1, .7f, Ease.OutElastic);
        Add(new Label(Type.Title.At(64) with { Wrap = true }, present.Name) { Size = new(900, 150) }).At(540, 1290).Punch(.2f, .5f);
        Add(new Words(Type.Message.In(Ink.Cream), present.About) { Size = new(800, 160) }).At(540, 1420);
        Effects.Rise(thing, "fx/heart", 8);
        Sfx.Get_Dictionary.Play();
        After(Least, () => Tap = Leave);
        After(Stays, Leave);
    }

    protected override void Start()
    {
        Alpha = 0;
        this.FadeTo(1, .15f);
    }

    void Leave()
    {
        // Comes first, to keep taps out while it fades; Destroy waits for the fade's end.
        Deaf = true;
        this.FadeTo(0, .2f).Then(Destroy);
    }
}
