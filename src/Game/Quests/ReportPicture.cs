/*
 * Stacks a photo on a card tinted by grade; the constructor fixes the size from the width, and
 * Show can be called again for another report.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The photograph that belongs to a report, on paper in the colour of its grade.</summary>
public sealed class ReportPicture : Node
{
    public const float Ratio = .74f;
    static readonly Rgba[] grades = [Rgba.Hex("#FFF7E8"), Rgba.Hex("#C9EBDD"), Rgba.Hex("#D9CBF2"), Rgba.Hex("#FFDF8E")];
    readonly Skin paper = new("card") { Grow = new(1) };
    readonly Sprite photo = new();

    public ReportPicture(float width)
    {
        Size = new(width, width * Ratio);
        float edge = width * .04f;
        photo.Grow = new(1);
        // Negative sizes inset the photo: at width 290 the edge is 11.6, so it is 23.2 smaller
        // each way.
        photo.Size = new(-2 * edge, -2 * edge);
        Add(paper);
        Add(photo);
    }

    public void Show(Data_Report report)
    {
        paper.Tint = grades[report.Report_grade];
        photo.Picture = $"report/{(int)report.Report:000}";
    }
}
