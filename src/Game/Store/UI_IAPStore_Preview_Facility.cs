/*
 * Shows a set of furniture in the player's open rooms and sells it for the room in view. Init
 * makes a tab for each fitting room, and choosing one runs Select_Category, which rebuilds the
 * tiles, the foot and the picture. A tap on the stage folds the list away or brings it back.
 * Buying goes from Ask through a question to Buy_Complete, which refreshes the foot and lets the
 * new pieces appear.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The player's own rooms, as they would look with a set of furniture. A tap folds the list away, and the room fills the screen.</summary>
[Popup("UI-Popup_Preview_Facility")]
[Popup("UI-Popup_Facility_Purchase_Massage")]
[Popup("UI-Popup_Facility_Purchase_Rest")]
[Popup("UI-Popup_Facility_Purchase_Hair")]
[Popup("UI-Popup_Facility_Purchase_Waterpark")]
public sealed class UI_IAPStore_Preview_Facility : Popup
{
    const int Across = 6;
    const float Wide = 928,
        Gap = 16,
        Widest = 220;

    /// <summary>Below the counters, above the title.</summary>
    const float Top = 132,
        Above = 62,
        Border = 28,
        Folding = .5f;

    readonly Label title = Line(Type.Title, " ");
    readonly Stack rooms = Row(),
        tiles = Stack.Grid(Across, Gap),
        foot = Row();
    readonly Button stage = new()
    {
        Size = World.Design,
        Anchor = new(.5f, 0),
        Pivot = new(.5f, 0),
    };
    Stack list = null!;
    FurnitureSet set = null!;
    RoomPicture picture = null!;
    bool folded;

    protected override Node Layout()
    {
        list = Panel(title, Wide + Margins.X + Margins.Z, rooms, tiles, foot);
        (list.Anchor, list.Pivot) = (new(.5f, 1), new(.5f, 1));
        stage.Tap = Scroll_ObjectPanel;
        return new Node { Grow = new(1), Kids = [stage, list] };
    }

    /// <summary>Shows a set in a room, and leads to the other rooms that it has something for.</summary>
    public void Init(RoomPlan room, int number)
    {
        // Closed rooms, and rooms that have nothing under this set number, get no tab. `room` is
        // expected to be among the rest, as its place is looked up below.
        RoomPlan[] plans =
        [
            .. ScreenControl
                .instance.Rooms.Where(other => other.Open)
                .Select(other => other.Plan)
                .Where(plan => FurnitureSet.In(plan).Contains(number))
                .OrderBy(plan => plan.Number),
        ];
        var tabs = rooms.Add(
            new TabBar(Wide, [.. plans.Select(plan => new Words(Type.Name, plan.Name))], place => Select_Category(new(plans[place], number)))
        );
        tabs.Select(Array.IndexOf(plans, room));
    }

    void Select_Category(FurnitureSet shown)
    {
        set = shown;
        title.Text = set.Title;
        tiles.Clear();
        // Spreads the pieces evenly over as few lines as possible. Eight need 2 lines, and so get
        // 4 columns instead of a line of six and one of two; each tile is then (928 - 48) / 4 =
        // 220 wide. The set needs at least one piece, or the next step would divide by zero.
        int lines = (set.Pieces.Length + Across - 1) / Across;
        tiles.Columns = (set.Pieces.Length + lines - 1) / lines;
        float each = Math.Min(Widest, (Wide - Gap * (tiles.Columns - 1)) / tiles.Columns);
        foreach (var piece in set.Suite.Pieces.OfType<Piece>())
            tiles.Add(new UI_IAPStore_FacilitySet_ItemData(piece, each));
        Init_CurState();
        stage.Clear();
        stage.Add(new Skin("card") { Grow = new(1), Size = new(2 * Border) });
        picture = stage.Add(new RoomPicture(set.Room, set.Pieces));
        // Small is worked out from the height of the list, so the new tiles and foot have to be
        // arranged before the stage is scaled.
        World.Arrange();
        (stage.Position, stage.Scale) = (new(0, Top), new(Small));
    }

    /// <summary>As large as the list leaves room for it.</summary>
    float Small => (World.Design.Y - list.Size.Y - Above - Top) / World.Design.Y;

    void Init_CurState()
    {
        // Runs again after a purchase, when the button gives way to the words that the set is
        // owned.
        foot.Clear();
        foot.Add<Node>(set.Suite.Owned ? new Words(Type.Heading.In(Ink.Leaf), "Store_Set_Owned") : Buy(set.Suite.Price, Ask, 420));
    }

    /// <summary>Folds the list away, or brings it back.</summary>
    void Scroll_ObjectPanel()
    {
        Click();
        folded = !folded;
        // Moved down by its own height and the space above it, the list leaves the view while the
        // stage grows to full size.
        list.MoveTo(new(0, folded ? list.Size.Y + Above : 0), Folding, folded ? Ease.InBack : Ease.OutBack);
        stage.MoveTo(new(0, folded ? 0 : Top), Folding, Ease.OutCubic);
        stage.ScaleTo(folded ? 1 : Small, Folding, Ease.OutCubic);
    }

    protected override void Back()
    {
        // With the list folded away, back first returns it; the next one leaves the popup.
        if (folded)
            Scroll_ObjectPanel();
        else
            base.Back();
    }

    void Ask()
    {
        // The same price is tested and then asked for. The question shows up to three of the
        // pieces still missing.
        var price = set.Suite.Price;
        if (!price.Affordable)
            UIManager.instance.UI_NotEnough(price);
        else
            UIManager
                .Open<UI_IAPStore_CheckPurchase>()
                .Ask(Row(set.Suite.Pieces.Where(piece => !piece.Owned).Take(3).Select(piece => piece.Picture(new(170)))), set.Title, price, Buy_Complete);
    }

    void Buy_Complete()
    {
        // A purchase that fails leaves the foot, the tiles and the picture as they are.
        if (!set.Buy())
            return;
        // Just names of exactly three parts are reported, with the last two swapped: "a_b_c" ends
        // in "c_b".
        if (set.Suite.Name.Split('_') is [_, var word, var room])
            World.Platform.Analytics.Send($"IAPStore_Purchased_Furniture_{room}_{word}");
        Init_CurState();
        foot.Punch();
        // Furnish gives back a piece, and its place in set.Pieces is also the place of its tile.
        // The tiles must therefore keep that order, with nothing else among them.
        picture.Run(picture.Furnish(piece => ((UI_IAPStore_FacilitySet_ItemData)tiles.Children[Array.IndexOf(set.Pieces, piece)]).Purchased()));
    }
}
