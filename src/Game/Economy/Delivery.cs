using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Money on its way to its counter, in one or many pieces. The first that arrives brings in all of it, once and for all.</summary>
public sealed class Delivery(ItemManager items, Money kind, double amount, float pitch, Action? received)
{
    const float Flight = .6f,
        Behind = .045f,
        // In octaves: it's heard all day, and never quite the same.
        Detuned = .05f;
    int pieces;

    internal Money Kind => kind;
    internal double Amount => amount;

    static ResourcesManager Ledger => ResourcesManager.instance;

    /// <summary>Sends a piece from a point of the screen; each leaves a little after the one before. What lay on the floor may look otherwise than
    /// its counter.</summary>
    public void Send(Vector2 from, string? icon = null)
    {
        var ring = Ledger.Sky.Add(new Sprite("fx/ring", 96) { Scale = new(.4f) });
        ring.Position = ring.PositionAt(from);
        ring.ScaleTo(1.2f, .28f, Ease.OutQuad);
        ring.FadeTo(0, .28f, Ease.InQuad).Then(ring.Destroy);
        Send(Ledger.Sky.Add(new Sprite("icon/" + (icon ?? kind.Icon), 62) { Position = ring.Position }));
    }

    public void Send(Sprite piece)
    {
        float wait = pieces++ * Behind;
        var to = piece.PositionAt(Ledger.Wallet[kind].Icon.Middle);
        var way = to - piece.Position;
        // The bow leans outwards, away from the faces in the middle.
        var bow = new Vector2(way.X > 0 ? -70 : 70, -30) * Math.Min(1, way.Length() / 600);
        piece.ScaleTo(1.3f, .14f, Ease.OutQuad).After(wait).Then(() => piece.ScaleTo(.9f, Flight - .14f, Ease.InQuad));
        piece.ArcTo(to, bow, Flight, Ease.InSine).After(wait).Then(() => Arrive(piece));
    }

    void Arrive(Sprite piece)
    {
        piece.Destroy();
        Ledger.Wallet.Welcome(kind);
        if (items.Received(this))
            Sfx.Get_Apple.Play(pitch + items.World.Chance.Range(-Detuned, Detuned));
    }

    /// <summary>Called when the money is in the ledger.</summary>
    internal Action? Received => received;

    /// <summary>Only the item manager calls this, when it has struck the delivery off its list.</summary>
    internal void Credit() => kind.Earn(amount);
}
