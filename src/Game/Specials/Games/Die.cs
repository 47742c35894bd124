using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A die that is thrown in from one side. What it shows when it lies still is what it has rolled. `look` is the picture of a face
/// without its number.</summary>
public sealed class Die : Sprite
{
    const float Air = 1,
        Round = .5f,
        Blink = .2f;
    readonly string look;
    readonly Vector2 from,
        to;

    public Die(string look, Vector2 from, Vector2 to)
        : base(look + 6, 150) => (this.look, this.from, this.to, Position) = (look, from, to, from);

    /// <summary>One to six; nothing before it has been rolled.</summary>
    public int Number { get; private set; }

    /// <summary>`number` has been decided before; without it the die decides.</summary>
    public IEnumerator Roll(int? number = null)
    {
        Sfx.Halloween_Dice.Play();
        (Number, Position) = (0, from);
        this.TurnTo(from.X < to.X ? 360 : -360, Round).Loop();
        var jump = this.JumpTo(to, 150, 1, Air);
        while (!jump.Done)
        {
            Show(World.Chance.Range(1, 7));
            yield return Wait.Seconds(Blink);
        }
        this.StopTweens(Channel.Turn);
        Turn = 0;
        Show(Number = number ?? World.Chance.Range(1, 7));
        this.Punch(.15f, .25f);
    }

    void Show(int face) => Picture = look + face;
}
