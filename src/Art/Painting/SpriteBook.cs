using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Art;

/// <summary>A sprite drawn for a box of `Size`, with `Scale` pixels to the unit.</summary>
sealed class SpriteCopy(string name, Vector2 size, float scale)
{
    public readonly Vector2 Size = size;
    public readonly float Scale = scale;
    public readonly Tile Tile = new(name, () => Raster.Sprite(name, size.X, size.Y, scale));

    /// <summary>Since when it has been asked for in every frame, and when that was for the last time.</summary>
    public long Since,
        Last = -9;
}

/// <summary>Finds the right copy for the size in which a sprite is shown.</summary>
sealed class SpriteBook(Atlas atlas, ILog log)
{
    /// <summary>A sprite that grows or shrinks isn't drawn anew for every moment of it: a size must last for so many frames.</summary>
    const int Patience = 10;

    /// <summary>After so many frames a copy that has left the pages is forgotten.</summary>
    const int Memory = 600;

    sealed class Entry
    {
        public readonly List<SpriteCopy> Copies = [];
        public bool Missed;
    }

    readonly Dictionary<string, Entry> sprites = [];

    /// <summary>`view` is how many pixels a design pixel has, `zoom` how large the sprite is shown in the design.
    /// `exact` tells whether the copy is the one that is meant; until it is ready, one of another size stands in, or none.</summary>
    public SpriteCopy? Find(string name, Vector2 size, float view, float zoom, Urgency urgency, out bool exact)
    {
        if (!sprites.TryGetValue(name, out var entry))
            sprites[name] = entry = new();
        float scale = view * Step(zoom);
        var wanted = Wanted(entry, name, size, view, scale, out bool others);
        if (wanted.Last < atlas.Frame - 1)
            wanted.Since = atlas.Frame;
        wanted.Last = atlas.Frame;
        bool lasts = !others || wanted.Tile.State != TileState.Away || atlas.Frame - wanted.Since >= Patience;
        if (exact = lasts && atlas.Has(wanted.Tile, urgency))
            return wanted;
        if (exact = wanted.Tile.State == TileState.Blank)
        {
            if (!entry.Missed)
                log.Say($"there is no picture {name}");
            entry.Missed = true;
            return null;
        }
        return StandIn(entry.Copies, size, scale);
    }

    /// <summary>What is left of a picture that was shown a moment ago.</summary>
    public SpriteCopy? Last(string name, Vector2 size, float scale) =>
        sprites.TryGetValue(name, out var entry) ? StandIn(entry.Copies, size, scale) : null;

    /// <summary>The copy of that size and scale. `others` tells that there are more of that size, which can stand in for a while.</summary>
    SpriteCopy Wanted(Entry entry, string name, Vector2 size, float view, float scale, out bool others)
    {
        var copies = entry.Copies;
        SpriteCopy? wanted = null,
            full = null;
        others = false;
        foreach (var copy in copies)
            if (copy.Size == size)
            {
                if (copy.Scale == scale)
                    wanted = copy;
                else
                    others |= copy.Tile.State != TileState.Away;
                if (copy.Scale == view)
                    full = copy;
            }
        if (wanted != null)
            return wanted;
        // What comes into being small is about to grow: it is drawn in its full size at once.
        if (scale < view && !others)
            if (full != null)
                return full;
            else
                scale = view;
        copies.RemoveAll(c => c.Tile.State == TileState.Away && atlas.Frame - c.Last > Memory);
        copies.Add(wanted = new(name, size, scale));
        return wanted;
    }

    SpriteCopy? StandIn(List<SpriteCopy> copies, Vector2 size, float scale)
    {
        SpriteCopy? best = null;
        float least = .6f;
        foreach (var copy in copies)
        {
            if (copy.Tile.State != TileState.Ready)
                continue;
            // One that would be badly stretched is worse than none.
            var stretch = size / copy.Size;
            float off = MathF.Abs(MathF.Log2(stretch.X / stretch.Y)) + .01f * MathF.Abs(MathF.Log2(stretch.X * scale / copy.Scale));
            if (off < least)
                (best, least) = (copy, off);
        }
        if (best != null)
            atlas.Has(best.Tile);
        return best;
    }

    /// <summary>The sizes in which a sprite is drawn: its own as long as that will do, and steps of the root of two beyond.</summary>
    static float Step(float zoom) =>
        zoom is > .55f and <= 1.2f ? 1 : MathF.Pow(2, MathF.Ceiling(MathF.Log2(Math.Clamp(zoom, .05f, 16) / 1.2f) * 2) / 2);
}
