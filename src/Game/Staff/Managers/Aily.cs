namespace Mewbay.Game;

/// <summary>Stands beside the wigs and knits the next one.</summary>
public sealed class Aily() : BusinessStaff(Role.Aily, RoomPlan.Hair, new(772, 868))
{
    protected override void Live() => Clip = Json_Hair_Wig.instance.Check_Wig_Crafting() ? "Knit" : "Idle";
}
