/*
 * Wraps one furniture piece, or its counterparts in all kinds that are alike, as a present. The
 * constructor turns an index into kinds plus a position, and everything else reads the live rows
 * through these two, so ownership is never cached. Book calls Take, which has Return mark and
 * place the pieces, then adds honor; Restore calls Return alone.
 */
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A piece of furniture. It stands in its place at once, and opens that place for use; `everywhere`, there is one for each place that is
/// alike: a mat for every table.</summary>
public sealed class Piece : Present
{
    readonly FurnitureKind[] kinds;
    readonly int number;

    public Piece(int index, bool everywhere = false)
    {
        // An index that no room's plan knows throws in this constructor, so ask Exists first.
        var kind = KindOf(index)!;
        kinds = everywhere ? kind.Alike : [kind];
        // Counts the pieces before it: the third gives 2. That position is used in every alike
        // kind, so their lists must match in order.
        number = kind.Pieces.TakeWhile(piece => piece.index != index).Count();
    }

    static FurnitureKind? KindOf(int index) =>
        ScreenControl.instance.Rooms.SelectMany(room => room.Plan.Kinds).FirstOrDefault(kind => kind.Pieces.Any(piece => piece.index == index));

    public static bool Exists(int index) => KindOf(index) != null;

    Data_Object Row => kinds[0].Pieces[number];
    Room Room => ScreenControl.instance[kinds[0].Room.Number];

    /// <summary>Where it is still to be had.</summary>
    public FurnitureKind[] Missing => Array.FindAll(kinds, kind => kind.Pieces[number].get == 0);

    public bool Includes(Data_Object row) => kinds.Any(kind => kind.Pieces[number] == row);

    /// <summary>"x 3": in so many of the places that are alike.</summary>
    public string Count => kinds.Length > 1 && !Owned ? $"x {Missing.Length}" : "";

    /// <summary>
    /// Counts all places, while Count has only the missing ones: with one of four owned, "x 4" here
    /// and "x 3" there.
    /// </summary>
    public override string Name => Texts.Get(Row.name) + (kinds.Length > 1 ? $" x {kinds.Length}" : "");
    public override bool Special => Row.special == 1;
    public override bool Owned => Missing.Length == 0;
    internal bool InOpenRoom => Room.Open;

    public override string Where => kinds[0].Room.Name;
    public override string About => Row.content;
    public override IEnumerable<(string, string)> Facts
    {
        get
        {
            yield return (Row.field_02, $"{Texts.Icon("Icon_Honor")} +{Row.add_honor}");
            // The pattern fails on null, so a kind without a gain shows honor only.
            if (kinds[0].Gain(Row) is var (icon, gain))
                yield return (Row.field_01, $"{Texts.Icon(icon)} {gain}");
        }
    }

    public override Node Picture(Vector2 window) => FurniturePicture.Make(Row, window);

    public override Node Show(Vector2 stage)
    {
        var picture = FurniturePicture.Show(Row);
        picture.Scale = new(Math.Min(stage.X / 432, stage.Y / 332));
        return new Node { Size = stage, Kids = [picture] };
    }

    protected override Delivery? Take()
    {
        // Kept before Return sets `get`; afterwards Missing is empty and no honor would be paid.
        var missing = Missing;
        Return();
        foreach (var kind in missing)
            Money.Honor.Get(kind.Pieces[number].add_honor);
        AnalyticsManager.OnAnalyticsFurniture("User_Furniture_Num_");
        return null;
    }

    protected override void Return()
    {
        // Missing is evaluated once, so marking pieces inside the loop doesn't disturb it.
        foreach (var kind in Missing)
        {
            var piece = kind.Pieces[number];
            piece.get = 1;
            Room.Put(kind.Key, number);
            FurnitureReports.Granted(piece.index);
        }
    }

    internal void Reveal() => Room.Reveal(kinds[0].Key);
}
