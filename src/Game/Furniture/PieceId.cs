namespace Mewbay.Game;

/// <summary>Furniture of which the game speaks, by the index of its row: title and family, as its picture is called. Where a piece can stand in
/// several places, it is the one for the first.</summary>
public static class PieceId
{
    public const int LinenMat = 10101,
        ToysMat = 10114,
        CoconutMat = 10124,
        PicnicWindow = 10805,
        DeepSeaFrame = 10915,
        LanternsFrame = 10916,
        WonderlandFrame = 10917,
        CascadePond = 11105,
        PicnicStand = 20103,
        LemonChair = 20202,
        HalloweenCushion = 30111,
        GhostCushion = 30112,
        WitchCushion = 30113,
        CoconutCushion = 30122,
        HalloweenBookcase = 30409,
        HalloweenSnackbar = 30508,
        BatRestrug = 30608,
        JackFacerug = 30708,
        BatsRestwallpaper = 30903,
        CobblesRestfloor = 31003,
        SandboxToy = 40302;
}
