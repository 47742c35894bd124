using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A room as the player has furnished it, with pieces in it that he only thinks of. It is as large as the room itself: scale it.</summary>
public sealed class RoomPicture : Node
{
    /// <summary>A place with what stands there now, and what he wishes for.</summary>
    sealed record Spot(Fitting Piece, Data_Object? Stands, Data_Object? Wished)
    {
        public bool New => Wished != null && Wished.Picture != Stands?.Picture;

        public void Show(Data_Object? piece)
        {
            Piece.On = piece != null;
            if (piece != null)
                Piece.Dress(piece.Picture);
        }
    }

    readonly List<Spot> spots = [];

    public RoomPicture(RoomPlan plan, IReadOnlyCollection<Data_Object> wishes)
    {
        (Size, Clips, Deaf) = (World.Design, true, true);
        foreach (var (places, standing) in new[] { (plan.Flat, false), (plan.Standing, true) })
        {
            var layer = Add(new Node { Size = Size, ByDepth = standing });
            foreach (var place in places)
            {
                var piece = new Fitting(place) { Hour = Daylight.Hour };
                piece.StandIn(layer);
                if (place.Key == "")
                    continue;
                var wished = wishes.FirstOrDefault(wish => wish.Family == plan.Kind(place.Key).Family);
                var spot = new Spot(piece, plan.Furniture()[place.Key].FirstOrDefault(p => p.set == 1), wished);
                if (wished?.Family == place.Family && spots.TrueForAll(other => other.Wished != wished))
                    FurniturePicture.Use(piece, place.Family);
                spot.Show(wished ?? spot.Stands);
                spots.Add(spot);
            }
        }
    }

    /// <summary>The wish comes true: everything stands as it did, and the new pieces drop into their places, one kind after the other.</summary>
    public IEnumerator Furnish(Action<Data_Object> comes)
    {
        const double Before = .5,
            Next = .32,
            Alike = .1;
        var news = spots.FindAll(spot => spot.New);
        news.ForEach(spot => spot.Show(spot.Stands));
        yield return Wait.Seconds(Before);
        foreach (var kind in news.GroupBy(spot => spot.Wished!))
        {
            comes(kind.Key);
            foreach (var spot in kind)
            {
                spot.Show(kind.Key);
                Sfx.Summerfesta_Pop.Play();
                if (!FurniturePicture.Covers(kind.Key.Family))
                    Effects.Cloud(spot.Piece);
                yield return Wait.Seconds(Alike);
            }
            yield return Wait.Seconds(Next);
        }
    }
}
