using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A place with a piece of its own, where somebody lies or sits: not bought yet, or in use. `seat` is how far above its foot.</summary>
public abstract class FurnishedPlace : Node, IFurnished
{
    protected readonly Sprite Piece;
    protected readonly PictureBox Frame;
    public readonly Room Room;
    protected readonly string Category;

    /// <summary>Where the guest lies or sits.</summary>
    public readonly Node Seat;
    public Node Offer { get; }
    public bool isEnable { get; private set; }

    protected IReadOnlyList<Data_Object> Pieces => Room.Plan.Furniture()[Category];

    protected FurnishedPlace(Room room, Place place, float seat, string sign)
    {
        (Room, Category, Frame) = (room, place.Key, Boxes.Of(place.Family));
        (Size, Pivot) = (new(Frame.Width, Frame.Height), Frame.Pivot);
        this.At(place.X, place.Y);
        Piece = Add(new Sprite("", Frame.Width, Frame.Height));
        Offer = Add(new Sprite(sign, 150, 190) { On = false }).At(Frame.Width / 2, Frame.Foot - 70);
        Seat = Add(new Node()).At(Frame.Width / 2, Frame.Foot - seat);
        (Solid, Reach, Touch) = (true, 8, new Touch(this, Tap, Piece));
    }

    /// <summary>Shows the chosen piece, or the place where one could stand. From the first piece on it can be used.</summary>
    public void Equip()
    {
        bool opened = !isEnable && Room.Open && Pieces.Any(p => p.get == 1);
        isEnable |= opened;
        Piece.Alpha = isEnable ? 1 : Furnishing.Vacant;
        Piece.Picture = Room.Plan.Kind(Category).Chosen.Picture;
        if (isEnable && GameManager.instance.isGameInitialize)
            Effects.Cloud(Piece);
        if (opened)
            Opened();
    }

    protected virtual void Opened() { }

    void Tap()
    {
        if (isEnable)
            Use();
        else
            UI_Facility.Go_Menu_Detail(Room, Category);
    }

    protected virtual void Use() { }
}
