using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Where a building of the dock stands, or will: before its first floor there is a plot with a sign.</summary>
public abstract class Site
{
    readonly Building building;
    readonly Sprite plot;

    protected Site(Room room, Building building, string sign, Action open)
    {
        this.building = building;
        plot = Put(room, sign);
        plot.Picture = sign;
        Answer(plot, open);
    }

    /// <summary>Opens where the first floor is bought.</summary>
    public Node Plot => plot;

    public static Sprite Put(Room room, string family)
    {
        var (place, box) = (room.Plan.Places.First(place => place.Family == family), Boxes.Of(family));
        return room.Floor.Add(new Sprite("", box.Width, box.Height) { Pivot = box.Pivot }).At(place.X, place.Y);
    }

    public static void Answer(Node thing, Action open, Node? shown = null) =>
        (thing.Solid, thing.Touch) = (true, new Touch(thing, Kit.Click + open, shown));

    /// <summary>Another floor or look of the building is to be seen, and those who look on see it grow.</summary>
    public void Show(bool built = false)
    {
        var look = building.Shown;
        plot.On = look == null;
        foreach (var (part, family) in Parts)
        {
            part.On = look != null;
            if (look == null)
                continue;
            part.Picture = Fitting.Like(look.Picture, family);
            if (built)
                Effects.Cloud(part);
        }
        if (built)
            Sfx.Facility_Buy.Play();
    }

    /// <summary>What stands there, and the family of its pictures.</summary>
    protected abstract (Sprite Part, string Family)[] Parts { get; }
}
