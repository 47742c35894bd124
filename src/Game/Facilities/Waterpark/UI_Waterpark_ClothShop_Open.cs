using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Lies on the stall where swimwear is sold. After a change of Honor it tells that there is something to buy, until somebody
/// looks.</summary>
public sealed class UI_Waterpark_ClothShop_Open : Manager<UI_Waterpark_ClothShop_Open>, ITicks
{
    readonly Badge clothes_notice = new("!", 56) { Position = new(-46, 34), On = false };
    double seen;

    public UI_Waterpark_ClothShop_Open(Sprite stall)
    {
        stall.Add(this);
        (Grow, Solid, Touch) = (new(1), true, new Touch(this, Open, stall));
        Add(clothes_notice);
    }

    protected override void Start() => seen = Money.Honor.Owned;

    public void Tick()
    {
        if (seen != Money.Honor.Owned)
            (seen, clothes_notice.On) = (Money.Honor.Owned, ClothShop.Check_Buyable_Clothes());
    }

    void Open()
    {
        Sfx.Open_Massageskill.Play();
        clothes_notice.On = false;
        UIManager.Open<UI_Popup_Waterpark_ClothShop>();
    }
}
