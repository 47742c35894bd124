using Mewbay.Engine;
using Mewbay.Game;

namespace Mewbay.Players;

/// <summary>Somebody new: he does as the lessons tell him, plays like a settler between them, and remembers what came up without his asking.</summary>
public sealed class Newcomer(string resources, int seed)
{
    /// <summary>When something came, in seconds after the lessons; how long he had been left alone and hadn't touched anything; and whether somebody lay
    /// there whom he could have served.</summary>
    public readonly record struct Surprised(double Time, double Alone, double Rested, bool SomebodyWaited, string By);

    readonly List<Surprised> surprises = [];
    public IReadOnlyList<Surprised> Surprises => surprises;

    public void Play(int minutes)
    {
        var pupil = new Pupil(resources, seed, new DateTime(2026, 3, 5, 19, 0, 0));
        pupil.Until(() => GameManager.instance is { isGameInitialize: true });
        var world = pupil.World;
        var settler = new Settler(seed);
        settler.Join(world);
        double begins = world.Time;
        world.Root.Add(new Witness(begins, surprises));
        while (world.Time - begins < 60 * minutes)
            if (GameManager.instance.isTutorial)
                pupil.Turn();
            else
                settler.Turn();
    }

    /// <summary>Sees everything, and is seen by nobody.</summary>
    sealed class Witness(double begins, List<Surprised> seen) : Node, ITicks
    {
        double alone;
        Surprise? last;

        public void Tick()
        {
            var shown = Game.Surprises.instance.Shown;
            if (shown != null && last == null)
                seen.Add(new(World.Time - begins, World.Time - Math.Max(begins, alone), World.Input.Rests, Pooling_Guest.instance.Get_Guest() != null && StaffKind.Massage.AnyAwake, What));
            if (shown != null)
                alone = World.Time;
            last = shown;
        }

        string What =>
            World.Screens.Visible.LastOrDefault()?.Name
            ?? (TutorialManager.instance.Running is { } lesson ? $"lesson {lesson.Id}" : "somebody speaks");
    }
}
