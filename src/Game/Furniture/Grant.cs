using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>What the player is given by stores, codes and feasts. Furniture stands in its place at once, and opens that place for use; a costume is
/// put on.</summary>
public static class Grant
{
    /// <summary>This piece alone. One that is owned already isn't given again.</summary>
    public static void Piece(int index)
    {
        if (Find(index) is { } found && found.Kind.Pieces[found.Number].get == 0)
            Give([found.Kind], found.Number);
    }

    /// <summary>This model in all places that are alike: a mat for every table. It is named by its piece for the first of them, and given
    /// when that one isn't owned.</summary>
    public static void Model(int index)
    {
        if (Find(index) is not { } found || found.Kind.Pieces[found.Number].get != 0)
            return;
        var alike = found.Kind.Alike;
        if (alike[0] == found.Kind)
            Give(alike, found.Number);
    }

    /// <summary>A costume for one of the resort's own people.</summary>
    public static void Costume(int index)
    {
        if (Json_Staff_Business_Costume.instance.Rows.Find(c => c.index == index) is not { } costume)
            return;
        costume.Business_Staff_Costume_Get = 1;
        Json_Staff_Business_Costume.instance.Save();
        Json_Staff_Business_Clothes.instance.Rows.Find(c => c.Costumes.Contains(costume))?.Wear(costume);
    }

    static (FurnitureKind Kind, int Number)? Find(int index)
    {
        foreach (var kind in ScreenControl.instance.Rooms.SelectMany(room => room.Plan.Kinds))
        for (int i = 0; i < kind.Pieces.Count; i++)
            if (kind.Pieces[i].index == index)
                return (kind, i);
        return null;
    }

    static void Give(IEnumerable<FurnitureKind> places, int number)
    {
        double honor = 0;
        foreach (var kind in places)
        {
            var piece = kind.Pieces[number];
            piece.get = 1;
            ScreenControl.instance[kind.Room.Number].Equip(kind.Key, number);
            FurnitureReports.Granted(piece.index);
            honor += piece.add_honor;
        }
        Money.Honor.Get(honor);
    }
}
