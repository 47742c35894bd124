using System.Diagnostics;
using Mewbay.Desktop;
using Mewbay.Engine;
using Mewbay.Game;
using Microsoft.Xna.Framework;

namespace Mewbay.Bench;

/// Plays in the real window and clocks every frame.
sealed class WindowFigures : MainWindow
{
    const int Warm = 300,
        Long = 600;

    readonly List<double> frames = [];
    readonly IEnumerator<int> acts;
    double spent;
    int rest;

    WindowFigures(Options options)
        : base(options, new TextLog(TextWriter.Null), Start.Begin) => acts = Acts();

    public static void Run(string data)
    {
        File.WriteAllText(Path.Combine(data, "preferences.json"), """{"HasShownGDPR":"1","Check_Age":"1"}""");
        using var window = new WindowFigures(new Options(["--data", data]));
        window.Run();
    }

    protected override void Update(GameTime time)
    {
        double start = Cpu.Milliseconds;
        base.Update(time);
        spent += Cpu.Milliseconds - start;
        if (--rest <= 0 && acts.MoveNext())
            rest = acts.Current;
    }

    protected override void Draw(GameTime time)
    {
        double start = Cpu.Milliseconds;
        base.Draw(time);
        frames.Add(spent + Cpu.Milliseconds - start);
        spent = 0;
    }

    /// What happens, and for how many frames it is watched.
    IEnumerator<int> Acts()
    {
        while (!Complete)
            yield return 1;
        Console.WriteLine($"start to first whole picture: {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds:F0} ms");
        while (GameManager.instance is not { isGameInitialize: true })
            yield return 1;
        var world = World.Current;
        Scene.Fill(world);
        yield return Warm;

        world.Screens.Register("Gallery", () => new Gallery());
        frames.Clear();
        world.Screens.Get("Gallery")!.Show();
        yield return 120;
        Console.WriteLine($"longest frame while {Gallery.Pictures} new pictures appear: {frames.Max():F1} ms");

        yield return Warm;
        frames.Clear();
        yield return Long;
        Console.WriteLine($"frame with {Scene.Guests} cats and a screen open: {frames.Order().ElementAt(frames.Count / 2):F2} ms");

        world.Play(3600);
        yield return Warm;
        using var process = Process.GetCurrentProcess();
        Console.WriteLine($"memory after an hour: {process.WorkingSet64 >> 20} MB");
        Exit();
    }
}
