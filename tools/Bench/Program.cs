using System.Diagnostics;
using System.Globalization;
using Mewbay.Bench;

// Measures what players feel, one line a figure. The window's figures come from a process of their own, which draws without a display.
CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
if (args is ["window", var data])
{
    WindowFigures.Run(data);
    return 0;
}
TableFigures.Run();
WorldFigures.Run();
var folder = Directory.CreateTempSubdirectory("mewbay");
var start = new ProcessStartInfo("dotnet", [typeof(WindowFigures).Assembly.Location, "window", folder.FullName]);
start.Environment["SDL_VIDEODRIVER"] = "offscreen";
using var window = Process.Start(start)!;
window.WaitForExit();
folder.Delete(recursive: true);
return window.ExitCode;
