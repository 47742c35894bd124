using SkiaSharp;

namespace Mewbay.Art;

/// <summary>The markings of the fur, part by part; every part is clipped to its outline. `x` follows the turn of the body.</summary>
abstract class Coat
{
    public static readonly Coat Solid = new Solid(),
        Tabby = new Tabby(),
        Tuxedo = new Tuxedo(),
        Calico = new Calico(),
        Points = new Points(),
        Patch = new Patch(),
        Tortie = new Tortie(),
        Spots = new Spots(),
        Split = new Split(),
        Blaze = new Blaze(),
        Bare = new Bare(),
        Plumage = new Plumage(),
        Maps = new Maps(),
        Ribs = new Ribs();

    /// <summary>The muzzle decides about the colour of nose and mouth.</summary>
    public virtual bool DarkMask => false;
    public virtual bool PaleMuzzle => false;

    public virtual void Head(Pen p, Look k, float x) =>
        p.Flat(Shape.Blob(x - 24, 20, x - 10, 12, x, 14, x + 10, 12, x + 24, 20, x + 20, 38, x, 46, x - 20, 38), Pal.Mix(k.Base, k.Pale, .7f));

    public virtual void Body(Pen p, Look k, float x) => p.Flat(Shape.Oval(x, -44, 23 * k.Build.Belly, 32), Pal.Mix(k.Base, k.Pale, .55f));

    /// <summary>The back of a guest who lies on the table, 150 long.</summary>
    public virtual void Back(Pen p, Look k) { }

    public virtual void Tail(Pen p, Look k) { }

    public virtual void Arm(Pen p, Look k, float length) => p.Area(-20, length * .74f, 40, 40, Sock(k));

    public virtual void Leg(Pen p, Look k, float length) => p.Area(-40, length - 19, 80, 40, Sock(k));

    public virtual SKColor Sock(Look k) => k.Base;

    public virtual SKColor TailFur(Look k) => k.Base;

    public virtual SKColor ArmFur(Look k) => k.Base;

    /// <summary>The fur around an eye.</summary>
    public virtual SKColor Lid(Look k, int side) => k.Base;

    public virtual SKColor Brow(Look k) =>
        k.Eye.Bushy ? k.Pale
        : Pal.Lum(k.Base) > .8f ? k.Base.Dark(.22f)
        : Pal.Mix(k.Base, k.Pale, .75f);
}
