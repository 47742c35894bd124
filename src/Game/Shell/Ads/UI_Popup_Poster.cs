using System.Collections;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>A travel poster that counts down until it may be left with a reward. Who leaves earlier, by the back key, gets none.</summary>
[Popup("UI-Popup_Poster")]
public sealed class UI_Popup_Poster : Screen
{
    const int Seconds = 5,
        Posters = 4;

    readonly Label count = Line(Type.Title.At(52));
    int left = Seconds;

    public event Action? Removed;

    /// <summary>It was shown long enough.</summary>
    public bool Seen => left == 0;

    protected override Node Layout()
    {
        (ClosesBeside, Shade) = (false, 1.5f);
        var poster = new Sprite($"poster/{World.Chance.Range(1, Posters + 1):00}", 900, 1200) { Solid = true };
        var clock = poster.Add(
            new Node
            {
                Size = new(110),
                Anchor = new(1, 0),
                Position = new(-24, 24),
                Kids = [new Skin("badge") { Grow = new(1) }, count],
            }
        );
        Run(CountDown(poster, clock));
        return poster;
    }

    IEnumerator CountDown(Node poster, Node clock)
    {
        for (; left > 0; left--)
        {
            count.Text = $"{left}";
            clock.Punch(.15f, .3f);
            yield return Wait.Seconds(1);
        }
        clock.Destroy();
        poster.Add(new CloseButton(Hide) { Anchor = new(1, 0), Position = new(-24, 24) });
    }

    protected override void Ended() => Removed?.Invoke();
}
