/*
 * Gathers the families that the classes of this namespace declare into one list, grouped by the
 * room they belong to. Nothing is discovered by itself: a family is in the list only if it is
 * named here, and one class may give several, as SalonDecor does with four.
 */
namespace Mewbay.Art;

/// Every family of things: icons, furniture, rooms.
static class Things
{
    /// <summary>
    /// The body runs on each read and builds a new list, so a caller that loops often should keep
    /// the result. Reading it also touches the listed classes, whose static fields must be
    /// initialised by then; an exception in one of those initialisers surfaces here as a
    /// TypeInitializationException rather than at the first drawing.
    /// </summary>
    public static IReadOnlyList<Family> Families =>
        [
            Icons.Family,
            Skills.Family,
            Wigs.Family,
            Fishes.Family,
            Fishes.Baits,
            Emblems.Family,
            // massage room
            Mats.Family,
            Counters.Family,
            Windows.Family,
            Pictures.Family,
            Rugs.Family,
            Ponds.Family,
            Displays.Family,
            Doors.Family,
            Walls.Massage,
            Floors.Massage,
            // rest area
            Cushions.Family,
            Bookcases.Family,
            SnackBars.Family,
            RestRugs.Family,
            FaceRugs.Family,
            Walls.Rest,
            Floors.Rest,
            // hair salon
            WigStands.Family,
            Chairs.Family,
            Mirrors.Family,
            SalonDecor.Decor,
            SalonDecor.Lamps,
            SalonDecor.Perms,
            SalonDecor.Trains,
            Walls.Hair,
            Floors.Hair,
            // waterpark
            Sunbeds.Beds,
            Sunbeds.Parasols,
            Sunbeds.Tables,
            Sunbeds.Items,
            Pools.Basins,
            Pools.Slides,
            Pools.Boards,
            Pools.Fountains,
            Toys.Family,
            Parks.Lookouts,
            Parks.Grounds,
            // fishing dock
            Shore.Chairs,
            Shore.Boxes,
            Shore.Rods,
            Shore.Tables,
            Camp.Trees,
            Camp.Lines,
            Camp.Gardens,
            Camp.Fires,
            Harbour.Shops,
            Harbour.Jetties,
            Harbour.Boats,
            Harbour.Grounds,
            // everywhere
            Fittings.Family,
            Effects.Family,
            Bay.Family,
            Light.Glows,
            Light.Airs,
            Rooms.Family,
            Scenes.Family,
            Posters.Family,
            Snapshots.Family,
        ];
}
