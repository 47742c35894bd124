using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Of goods that can take each other's place, the one in use. Before there is one, the first that could be.</summary>
public sealed class GoodsWindow : Skin, ITicks
{
    readonly IReadOnlyList<IGoods> kind;
    IGoods? shown;

    public GoodsWindow(IReadOnlyList<IGoods> kind, bool warm, float width, float height)
        : base(warm ? "stage-warm" : "stage-cool", width, height)
    {
        (this.kind, Clips) = (kind, true);
        Tick();
    }

    public void Tick()
    {
        var goods = kind.FirstOrDefault(goods => goods is { Owned: true, Chosen: true }) ?? kind[0];
        if (goods == shown)
            return;
        Clear();
        Add(FurniturePicture.Fit(goods.Picture, Size - new Vector2(20))).Punch(.06f, .35f);
        shown = goods;
    }
}
