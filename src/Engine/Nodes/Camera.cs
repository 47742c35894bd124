using System.Numerics;

namespace Mewbay.Engine;

/// Shows the part of its children that lies around its position. Moving the camera is moving this node.
public class Camera : Node
{
    public float Zoom = 1;

    public Camera() => Size = World.Design;

    protected override Matrix3x2 Local =>
        Matrix3x2.CreateTranslation(-Position) * Matrix3x2.CreateScale(Zoom) * Matrix3x2.CreateTranslation(World.Design / 2);
}
