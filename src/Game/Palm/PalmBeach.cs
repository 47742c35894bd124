using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The beach at this hour, and the palm with Pang on its trunk. He climbs into sight; when he shakes, all of it shakes with him.</summary>
public sealed class PalmBeach : Node, ITicks
{
    const float Trunk = 930,
        Waves = 1196,
        Large = 1.9f;
    const int Gold = 4;

    /// <summary>Seconds from one throw of his to the next.</summary>
    const float Rattling = .3f;

    /// <summary>On the trunk, seen from its upper left corner: out of sight behind the page, and where he shakes.</summary>
    static readonly Vector2 low = new(-2, 960),
        high = new(-2, 500),
        crown = new(106, 30);

    /// <summary>To which side each leaf hangs, and how far down; the first are the furthest away.</summary>
    static readonly (int Side, float Turn)[] leaves = [(-1, -66), (1, -60), (1, -28), (-1, -32), (-1, 24), (1, 30), (1, 2), (-1, -4)];

    readonly Node palm = new() { Size = new(220, Trunk), Pivot = new(.5f, 1) };
    readonly List<Sprite> fronds = [];
    readonly List<Sprite> hanging = [];
    readonly Sprite foam = new("palm/foam", 1200, 110),
        crab = new("palm/crab", 116, 85),
        cloud = new("palm/cloud", 300, 130);
    readonly Emitter litter = new()
    {
        Pictures = ["fx/leaf"],
        Size = new(620, 160),
        Large = 34,
        LargeSpread = 10,
        Life = 2.6f,
        Speed = new(0, 130),
        SpeedSpread = new(90, 50),
        Pull = new(0, 120),
        Spin = 160,
    };
    readonly Node stars = new() { Size = new(260, 40) };
    readonly Figure pang = new("business/pang") { Clip = "Shin", Scale = new(Large) };
    float effort,
        wanted,
        tremor;

    public PalmBeach()
    {
        (Size, Anchor) = (World.Design, default);
        string hour = Daylight.Hour;
        // It reaches over the edges, for it trembles.
        Add(new Sprite("scene/beach-" + hour, Size.X, Size.Y) { Scale = new(1.03f) });
        Add(cloud).At(0, 690).Alpha = hour == "night" ? .3f : .85f;
        var light = Add(
            new Node
            {
                Grow = new(1),
                Tint = hour switch
                {
                    "night" => Rgba.Hex("#A6A4DC"),
                    "evening" => Rgba.Hex("#FFE3D2"),
                    _ => Rgba.White,
                },
            }
        );
        light.Add(foam).At(540, Waves);
        light.Add(new Sprite("fx/shadow", 420, 130)).At(590, 1330);
        light.Add(palm).At(560, 1335);
        light.Add(litter).At(560, 420);
        light.Add(crab).At(900, 1405);
        Grow_Leaves(4);
        palm.Add(new Sprite("palm/trunk", 220, Trunk)).At(110, Trunk / 2);
        for (int i = 0; i < Shake.Coconuts; i++)
        {
            var nut = palm.Add(new Sprite(i % 3 == 1 ? "palm/nut-2" : "palm/nut-1", 76));
            hanging.Add(nut.At(crown.X - 92 + i % 5 * 46, crown.Y + 44 + i / 5 * 40 + i % 2 * 18));
        }
        palm.Add(pang).At(low.X, low.Y);
        Grow_Leaves(leaves.Length);
        palm.Add(stars).At(high.X, high.Y - 360);
    }

    void Grow_Leaves(int upTo)
    {
        for (int i = fronds.Count; i < upTo; i++)
        {
            var frond = palm.Add(new Sprite("palm/frond", 480, 250) { Pivot = new(.03f, .5f), Scale = new(leaves[i].Side, 1) });
            fronds.Add(frond.At(crown.X, crown.Y));
        }
    }

    protected override void Start() => Stroll();

    /// <summary>Pang hangs where one sees him.</summary>
    public Tween Climb()
    {
        (pang.Clip, pang.Speed) = ("Shin", 1);
        return pang.MoveTo(high, .9f, Ease.OutSine).Then(() => pang.Speed = .12f);
    }

    /// <summary>With his whole body.</summary>
    public void Rattle()
    {
        Sfx.Waterpark_Palmtree_01.Play();
        (pang.Clip, pang.Speed, wanted, litter.Rate) = ("Rattle", 1, 1, 9);
        pang.MoveTo(high, .2f);
    }

    /// <summary>He slides down and looks at what he has done.</summary>
    public void Rest()
    {
        (wanted, litter.Rate) = (0, 0);
        pang.StopTweens(Channel.Scale);
        (pang.Clip, pang.Speed, pang.Scale) = ("Shin", 0, new(Large));
        pang.MoveTo(new(-70, 968), .45f, Ease.InQuad).Then(() => Say("Watch"));
    }

    public void Cheer()
    {
        Say("Cheer");
        Cancel(Calm);
        After(2.2, Calm);
    }

    void Calm() => Say("Watch");

    void Say(string clip) => (pang.Clip, pang.Speed) = (clip, 1);

    /// <summary>Lets go of a coconut, and tells where on the screen it hung.</summary>
    public Vector2 Drop(int number)
    {
        hanging[number].On = false;
        return hanging[number].Middle;
    }

    /// <summary>The top of Pang's hat on the screen.</summary>
    public Vector2 Head => pang.ToScreen(new(pang.Size.X / 2, 10));

    /// <summary>For a moment he sees stars.</summary>
    public void Ouch()
    {
        Sfx.Special_Swatter.Play();
        (pang.Speed, wanted) = (0, 0);
        Effects.Rise(stars, "fx/star", 5);
        pang.Scale = new(2.25f, 1.3f);
        pang.ScaleTo(Large, .8f, Ease.OutElastic).Then(() => (pang.Speed, wanted) = (1, 1));
    }

    /// <summary>A coconut has hit the sand; a good one is heavy, and gold rings out.</summary>
    public void Thud(int grade)
    {
        tremor = 5 + 4 * grade;
        if (grade == Gold)
            Sfx.Gacha_Result_Pop.Play();
    }

    /// <summary>Others have grown.</summary>
    public void Bear()
    {
        foreach (var nut in hanging.Where(nut => !nut.On))
        {
            (nut.On, nut.Scale) = (true, default);
            nut.ScaleTo(1, .5f, Ease.OutBack);
        }
    }

    /// <summary>Half a shell fits the crab, who walks off with it and comes back for more.</summary>
    public void Tidy()
    {
        var home = crab.Position;
        crab.StopTweens();
        var hat = crab.Add(new Sprite("palm/lid-1", 110)).At(58, -160);
        hat.MoveTo(new(58, 30), .4f, Ease.InQuad)
            .Then(() =>
            {
                crab.Punch(.3f, .5f);
                crab.MoveAtSpeed(new(1200, 1420), 150)
                    .After(.6f)
                    .Then(() =>
                    {
                        hat.Destroy();
                        crab.MoveAtSpeed(home, 90).Then(Stroll);
                    });
            });
    }

    void Stroll() =>
        crab.MoveAtSpeed(new(World.Chance.Range(660f, 980f), World.Chance.Range(1396f, 1420f)), World.Chance.Range(60f, 130f))
            .After(World.Chance.Range(.5f, 4f))
            .Then(Stroll);

    public void Tick()
    {
        float t = (float)World.Time,
            beat = MathF.Sin(t / Rattling * MathF.Tau);
        effort += (wanted - effort) * .12f;
        tremor *= .9f;
        Position = new(540 + 4 * effort * beat, 960 + tremor * MathF.Sin(t * 55));
        palm.Turn = .7f * MathF.Sin(t * .9f) + 2.3f * effort * beat;
        for (int i = 0; i < fronds.Count; i++)
        {
            var (side, turn) = leaves[i];
            float sway = 2.4f * MathF.Sin(t * 1.3f + i * 1.7f) + 11 * effort * MathF.Sin(t / Rattling * MathF.Tau - 1 - .3f * i);
            fronds[i].Turn = side * (turn + sway);
        }
        cloud.X = t * 16 % 1500 - 200;
        foam.Y = Waves + 13 * MathF.Sin(t * .8f);
        crab.Turn = 5 * MathF.Sin(t * 9);
    }
}
