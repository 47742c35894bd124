/*
 * Keeps a crow flying between random spots in the room, throwing trash as long as not too much
 * lies about, until the base class ends the visit. Visit drives the flight and calls Throw_Trash,
 * while Count_Tap runs apart from it and turns taps into crystals.
 */
using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Flies about and drops rubbish where it lands best. Whoever shakes him shakes out crystals.</summary>
public sealed class Guest_Special_Crow : Pest
{
    const int MostTrash = 9,
        TapsForCrystals = 10;

    /// <summary>So far from the floor he flies.</summary>
    const float High = 60;

    /// <summary>
    /// Taps not yet paid out, always fewer than ten between calls.
    /// </summary>
    int Crystal_Count;

    public Guest_Special_Crow()
        : base(3, StoryId.Crow) => Gait = "Fly";

    protected override string Sorry => "Fly";

    protected override IEnumerator Visit()
    {
        // Over the tables, not behind them.
        StandsAt = World.Design.Y;
        Tall += High;
        Begin_Attack();
        yield return Walk(Ways.Inside, new(Ways.Aisle, 860));
        while (true)
        {
            // With 9 pieces lying about he still throws a tenth; from 10 on he only flies.
            yield return Wait.Seconds(World.Chance.Range(1f, 3f));
            yield return Walk(new Vector2(World.Chance.Range(150f, 930f), World.Chance.Range(780f, 1640f)));
            if (ItemManager.instance.Check_Trash_Count() <= MostTrash)
                Throw_Trash();
        }
    }

    void Throw_Trash()
    {
        var trash = Here.Drops.Add(new Data_Trash(Here, withCrystal: false) { Anchor = default, Position = Position - new Vector2(0, 110) });
        // The trash starts above him and jumps to the roomiest spot, up to 20 to either side, so
        // that pieces don't pile up exactly.
        var to = ItemManager.instance.Roomiest(Here, Here.Plan.Trash) + new Vector2(World.Chance.Range(-20f, 20f), 0);
        trash.JumpTo(to, World.Chance.Range(60f, 160f), 1, .6f);
        trash.ShakeTurn(40, .8f);
        var profile = Json_UserData.instance;
        profile.UserData.UserData_Trash_Count++;
        profile.Save();
    }

    protected override void Count_Tap(int taps)
    {
        // Pays once for every full ten and keeps the rest: 8 saved and 5 new taps make 13, which
        // gives one drop and leaves 3.
        for (Crystal_Count += taps; Crystal_Count >= TapsForCrystals; Crystal_Count -= TapsForCrystals)
            ItemManager.instance.Drop(
                Here,
                new(Money.Crystal, World.Chance.Range(10, 20), Drop.Gift),
                Position - new Vector2(0, 120),
                Position + new Vector2(World.Chance.Range(-45f, 45f), 20)
            );
        base.Count_Tap(taps);
    }
}
