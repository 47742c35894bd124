using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>What one sees at a place of a room: the piece that was put there, and what lives on it. It needs no room around it, so that it can
/// stand in a picture of one as well.</summary>
public sealed class Fitting : Sprite
{
    public readonly Place Place;
    string hour = "noon";

    public Fitting(Place place)
        : this(place, Boxes.Of(place.Family)) { }

    // The word of a family alone is no picture: what is chosen of it comes with Dress.
    Fitting(Place place, PictureBox box)
        : base(place.Family.Contains('/') ? place.Family : "", box.Width, box.Height)
    {
        (Place, Pivot, Scale) = (place, box.Pivot, new(place.Mirrored ? -1 : 1, 1));
        LivingParts.MoveInto(this, place.Family);
    }

    public void StandIn(Node layer) => layer.Add<Node>(Breeze.Moves(Place.Family) ? new Breeze(this) : this).At(Place.X, Place.Y);

    /// <summary>What is to be seen of the sky.</summary>
    public string Hour
    {
        set
        {
            hour = value;
            if (Place.Sky && Picture != "")
                Picture = View(Picture);
        }
    }

    /// <summary>Puts another piece there.</summary>
    public void Dress(string picture)
    {
        foreach (var part in Children.OfType<ILivingPart>())
            picture = part.Dress(picture);
        Picture = Place.Sky ? View(picture) : picture;
        Steam.Over(this);
    }

    string View(string picture) => picture.Split('-')[0] + (hour == "noon" ? "" : "-" + hour);

    /// <summary>The same piece as a picture of another family.</summary>
    public static string Like(string picture, string family) => family + "/" + picture.Split('/')[1];
}
