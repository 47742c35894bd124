using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// The rod that is used at a chair. Before there is one, the first that could be.
public sealed class RodWindow : Skin, ITicks
{
    readonly RodLine line;
    Data_Fishingrod? shown;

    public RodWindow(RodLine line, float width, float height)
        : base(line.Number % 2 == 0 ? "stage-warm" : "stage-cool", width, height)
    {
        (this.line, Clips) = (line, true);
        Tick();
    }

    public void Tick()
    {
        var rod = line.InUse ?? line.Rods[0];
        if (rod == shown)
            return;
        Clear();
        Add(FurniturePicture.Fit(rod.Picture, Size - new Vector2(20))).Punch(.06f, .35f);
        shown = rod;
    }
}
