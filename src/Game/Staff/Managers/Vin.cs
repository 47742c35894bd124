using System.Numerics;

namespace Mewbay.Game;

/// <summary>Repairs the rods beside the shop, and looks very busy while there are any.</summary>
public sealed class Vin() : BusinessStaff(Role.Vin, RoomPlan.Dock, new Vector2(236, 1000))
{
    protected override void Live() => Clip = Array.Exists(FishingManager.instance.Lines, line => line.Repair > 0) ? "Mend" : "Idle";
}
