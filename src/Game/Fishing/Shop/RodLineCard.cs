using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// The rods of one chair: the one that is used there, and how long they last.
public sealed class RodLineCard : Button
{
    public readonly RodLine Line;

    public RodLineCard(RodLine line, Action open)
    {
        (Line, Size, Tap) = (line, new(440, 544), open);
        Add(new Skin("card") { Grow = new(1) });
        var window = new Skin(line.Number % 2 == 0 ? "stage-warm" : "stage-cool", 408, 276) { Clips = true };
        if (line.InUse is { } rod)
            window.Add(FurniturePicture.Fit(rod.Picture, new(390, 260)));
        else
            window.Add(new Words(Type.Name, "Popup_Fishery_Message_05") { Size = new(360, 200) });
        Add(window).At(220, 154);
        Add(new Words(Type.Name, $"Facility_Fishery_0{line.Number + 1}") { Size = new(400, 40) }).At(220, 320);
        Add(new Durability(line)).At(220, 434);
    }
}
