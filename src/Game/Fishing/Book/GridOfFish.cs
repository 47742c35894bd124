/*
 * Shows each fish as a button in a grid of three columns, with a badge that follows its Notice.
 * Building the cells also fills the list that Refresh walks through, so the constructor refreshes
 * last, and later calls change only the badges.
 */
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>All fish of the bay. Those that nobody has caught yet are shapes.</summary>
public sealed class GridOfFish : Node
{
    readonly List<(Data_Fishes Fish, Badge New)> cells = [];

    public GridOfFish(Vector2 size, Action<Data_Fishes> open)
    {
        Size = size;
        Add(new ListView(size.X - 16, size.Y - 20, Stack.Grid(3, 18, Json_Fishing_Fishes.instance.Rows.Select(fish => Cell(fish, open)))));
        Refresh();
    }

    Button Cell(Data_Fishes fish, Action<Data_Fishes> open)
    {
        var cell = new Button { Size = new(218, 200), Name = fish.Fishing_Fish_Name };
        cell.Tap = () =>
        {
            Kit.Click();
            // The count is read at the tap, so a fish caught after the grid was built opens
            // without a new grid.
            if (fish.Fishing_Fish_Count > 0)
                open(fish);
            else
                Kit.Tell("Popup_Fishery_Message_09");
        };
        cell.Add(new Skin("card") { Grow = new(1) });
        cell.Add(FishShape.Of(fish, 160));
        cells.Add((fish, cell.Add(new Badge { Position = new(-24, 18) })));
        return cell;
    }

    public void Refresh() => cells.ForEach(cell => cell.New.On = cell.Fish.Notice);
}
