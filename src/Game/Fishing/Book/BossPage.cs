using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>What Harold has written about the big one, for whoever has landed him.</summary>
public sealed class BossPage : Node
{
    public BossPage(Vector2 size)
    {
        Size = size;
        var stage = new Skin("stage", 700, 440) { Clips = true, Kids = [Rays(), new Sprite("boss/fish", 600, 406)] };
        Add(Column(stage, Heading("Fishing_Boss"), Inset(680, new Words(Type.Message, "Fishing_Boss_Note") { WrapAt = 620 })));
    }
}
