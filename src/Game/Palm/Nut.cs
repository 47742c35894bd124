using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A coconut on the sand. Its husk tells how good it is, and a tap cracks it open.</summary>
public sealed class Nut : Button
{
    public const float Wide = 168;
    const float Fall = .55f,
        Whistle = .34f,
        Wobble = .45f;
    readonly int grade;
    readonly Sprite shell;
    readonly Node shine = new(),
        inside = new();
    Vector2 place;
    Action whistle = () => { };

    public readonly Coconut Coconut;

    /// <summary>Something that the player hadn't got.</summary>
    public bool IsNew => Coconut is { Known: false, Row.Content: not Content.Money };

    public int Grade => grade;

    public bool Cracked { get; private set; }
    public bool Landed { get; private set; }

    public Nut(Coconut coconut, Action<Nut> tapped)
    {
        (Coconut, grade) = (coconut, coconut.Row.Gacha_List_Class);
        (Size, Round, Enabled, Tap) = (new(Wide), true, false, () => tapped(this));
        Add(new Sprite("fx/shadow", 190, 62) { Position = new(6, 72) });
        Add(shine);
        shell = Add(new Sprite($"palm/nut-{grade}", Wide));
        Add(inside);
    }

    /// <summary>Lets go of the palm, at a point of the screen.</summary>
    public void Leave(Vector2 palm)
    {
        (On, place) = (true, Position);
        (Position, Scale) = (PositionAt(palm), new(.45f));
        Shine();
    }

    /// <summary>Onto its place in the sand, perhaps in a bow; each sounds a little higher than the one before.</summary>
    public Tween Drop(int number, float bow = 0)
    {
        After(Fall - Whistle, whistle = () => Sfx.Waterpark_Palmtree_02.Play(-.3f + .08f * number));
        this.ScaleTo(1, Fall * .6f);
        return this.ArcTo(place, new(0, -bow), Fall, Ease.InQuad).Then(Land);
    }

    void Land()
    {
        Landed = true;
        Scale = new(1.2f, .74f);
        this.ScaleTo(1, .5f, Ease.OutElastic);
        var dust = Add(
            new Emitter
            {
                Pictures = ["fx/dust"],
                Size = new(Wide, 10),
                Position = new(0, 66),
                Large = 54,
                Life = .5f,
                Speed = new(0, -50),
                SpeedSpread = new(120, 30),
            }
        );
        dust.Burst(7);
        dust.After(1, dust.Destroy);
    }

    /// <summary>It is there at once.</summary>
    public void Pop()
    {
        if (On) // it was still in the air
            Position = place;
        else
            Shine();
        this.StopTweens();
        Cancel(whistle);
        (On, Landed, Scale) = (true, true, default);
        this.ScaleTo(1, .35f, Ease.OutBack);
    }

    /// <summary>Silver glitters, gold lights up the sand.</summary>
    void Shine()
    {
        if (grade == 4)
        {
            shine.Add(new Sprite("glow/lamp", 420) { Blend = Blend.Add });
            shine.Add(new Sprite("fx/ray", 360) { Tint = Rgba.Hex("#FFE07A") }).TurnTo(360, 14).Loop();
        }
        if (grade >= 3)
            inside.Add(
                new Emitter
                {
                    Pictures = ["fx/sparkle"],
                    Size = new(Wide, Wide * .8f),
                    Rate = grade == 4 ? 7 : 4,
                    Large = 30,
                    Life = .8f,
                    Speed = new(0, -26),
                    Spin = 40,
                }
            );
    }

    /// <summary>Something rattles inside, then it breaks.</summary>
    public Tween Crack(bool quietly = false)
    {
        Enabled = false;
        if (!quietly)
            Sfx.Gacha_Coconut_Shake.Play();
        this.ShakeTurn(15, Wobble, 5);
        return this.Over(Wobble, _ => { }).Then(() => Break(quietly));
    }

    void Break(bool quietly)
    {
        Cracked = true;
        if (!quietly)
            Sfx.Gacha_Coconut_Open.Play();
        shine.Clear();
        inside.Clear();
        shell.Picture = $"palm/bowl-{grade}";
        shell.Punch(.16f, .4f);
        var lid = Add(new Sprite($"palm/lid-{grade}", Wide));
        float side = World.Chance.Range(-1f, 1f);
        lid.ArcTo(new(160 * side, 40), new(0, -210), .6f);
        lid.TurnTo(300 * side, .6f);
        lid.FadeTo(0, .2f).After(.4f).Then(lid.Destroy);
        Effects.Rise(this, "fx/sparkle", 4);
        Show();
    }

    /// <summary>What was in it rises over the bowl. What one has already turns into points.</summary>
    void Show()
    {
        var (row, present) = (Coconut.Row, Coconut.Present);
        var picture = inside.Add(row.Present.Picture(new(136, 112)));
        (picture.Position, picture.Scale) = (new(0, -34), default);
        picture.ScaleTo(1, .6f, Ease.OutElastic);
        if (present is not Sum sum)
            return;
        string text = Coconut.Known ? $"{Texts.Icon(sum.Kind.Icon)} {sum.Name}" : sum.Name;
        var amount = inside.Add(new Label(Type.Gain.At(38), text) { Position = new(0, 48), Alpha = 0 });
        amount.FadeTo(1, .2f).After(.15f);
        if (Coconut.Known)
            picture.FadeTo(.45f, .4f).After(.7f);
        After(.3, Pay);
    }

    /// <summary>Money jumps out and off to its counter.</summary>
    void Pay()
    {
        for (int coins = 3 + grade; coins > 0; coins--)
            Coconut.Delivery?.Send(Middle + new Vector2(World.Chance.Range(-50f, 50f), World.Chance.Range(-60f, 10f)));
    }
}
