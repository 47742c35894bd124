/*
 * Fits out the salon in one constructor run: the service room takes the plan's used chairs, and
 * then the train, the wig stand and the crafting manager are created.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The hair salon: four chairs before their mirrors.</summary>
public sealed class HairManager : Manager<HairManager>
{
    public readonly ServiceRoom Service;

    public HairManager(Room room)
    {
        Service = room.Service = Add(new ServiceRoom(room, StaffKind.Hair, guest => guest.Guest_Hair_Enter == 0));
        foreach (var place in room.Plan.Places.Where(p => p is { Family: "chair", Used: true }))
            Service.Put(new Data_Hair_Chair(Service, place), place.Key);
        room.Furniture.Use("Hair_Train", room.Floor.Add(new Data_Hair_Train(room)));
        // The stand looks up its place in the plan under this same key.
        room.Furniture.Use("Hair_SaleStand", room.Floor.Add(new Data_Hair_SaleStand(room)));
        Add(new CraftManager());
    }
}
