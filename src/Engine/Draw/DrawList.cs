using System.Runtime.InteropServices;

namespace Mewbay.Engine;

/// <summary>What is to be drawn in a frame, from back to front.</summary>
public sealed class DrawList
{
    readonly List<DrawItem> items = [];

    public ReadOnlySpan<DrawItem> Items => CollectionsMarshal.AsSpan(items);

    public void Clear() => items.Clear();

    public void Add(in DrawItem item)
    {
        if (item.Tint.A > 0 && !item.Window.Empty)
            items.Add(item);
    }
}
