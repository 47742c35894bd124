/*
 * Draws each sock twice, a dull one below and a coloured one inside a clipping node. Tick sets the
 * height of that node from Socks, which keeps the count and the time, and cheers for each sock
 * that has dried since the last tick.
 */
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Three socks on a line over the fire. Whatever is dry has its colours back, from the toes up.</summary>
public sealed class SockLine : Node, ITicks
{
    const float Apart = 170,
        Large = 150;
    readonly Node[] colours;
    /// <summary>
    /// Begins at the present count, so socks that were dry before the line was opened aren't
    /// cheered.
    /// </summary>
    int dry = Socks.Count;

    public SockLine()
    {
        Size = new(Apart * Socks.Most, 200);
        Add(new Sprite("snowball/line", Size.X + 60, 40) { Anchor = new(.5f, 0) });
        colours = [.. Enumerable.Range(0, Socks.Most).Select(Sock)];
        Tick();
    }

    Node Sock(int place)
    {
        var sock = new Sprite("", Large);
        sock.Add(new Sprite("icon/socks", Large) { Tint = Rgba.Hex("#8E86A8") });
        var dry = sock.Add(new Node { Size = new(Large), Clips = true, Anchor = new(.5f, 1), Pivot = new(.5f, 1) });
        // Held at the bottom like its clipping node, so the coloured sock stays over the dull one
        // while the height changes.
        dry.Add(new Sprite("icon/socks", Large) { Anchor = new(.5f, 1), Pivot = new(.5f, 1) });
        Add(new Breeze(sock)).At(Apart * (place + .5f), 66 + (place == 1 ? 6 : 0));
        return dry;
    }

    public void Tick()
    {
        for (; dry < Socks.Count; dry++)
            Cheer(colours[dry].Parent!);
        // Also follows the count down when a sock is taken, so that the next one to dry is cheered
        // again.
        dry = Socks.Count;
        for (int place = 0; place < colours.Length; place++)
        {
            // With one dry and the next at 0.4, the places give 1, 0.4 and, clamped from -1, 0.
            // The second is then 60 of 150 high.
            float share = Math.Clamp(Socks.Count - place + (Socks.Count == place ? Socks.Share : 0), 0, 1);
            colours[place].Size = new(Large, MathF.Round(Large * share));
        }
    }

    /// <summary>One more is dry.</summary>
    static void Cheer(Node sock)
    {
        Sfx.Summerfesta_Pop.Play();
        sock.Punch(.2f, .5f);
        Effects.Rise(sock, "fx/sparkle", 5);
    }
}
