/*
 * Builds a world on a temporary folder and prints what its tables cost the calling thread to save,
 * to load and to change often. The steps depend on their order: the first load finds an empty
 * folder, the tick then saves, and only after Finish can the second load be timed on complete
 * files.
 */
using Mewbay.Engine;
using Mewbay.Game;

namespace Mewbay.Bench;

/// <summary>What the player's tables cost the frame, on a real disk. The disk itself works beside it.</summary>
static class TableFigures
{
    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("mewbay");
        var log = new TextLog(TextWriter.Null);
        var world = new World(
            new Platform
            {
                Files = new DiskFiles(folder.FullName, log),
                Resources = new ResourceFolder(ResourceFolder.Nearest),
                Log = log,
            }
        );
        ITable[] tables = [.. world.Scenes.Keep(new JsonManager()).Children.OfType<ITable>()];
        void Load() => Array.ForEach(tables, t => t.CheckData());

        Load();
        Console.WriteLine($"first save of all {tables.Length} tables: {Cpu.Of(world.Tick):F1} ms");
        // Waits for the writing outside the timed part.
        world.Unsaved.Finish();
        Console.WriteLine($"first load of their saves: {Cpu.Of(Load):F1} ms");
        Console.WriteLine($"a thousand changes in a tick: {Cpu.Of(() => Change(world)):F1} ms");
        world.Unsaved.Finish();
        folder.Delete(recursive: true);
    }

    /// <summary>
    /// A thousand saves share one tick, so the figure shows the cost of asking, not of a thousand
    /// files.
    /// </summary>
    static void Change(World world)
    {
        for (int i = 0; i < 1000; i++)
        {
            Json_UserData.instance.UserData.UserData_Trash_Count++;
            Json_UserData.instance.Save();
        }
        world.Tick();
    }
}
