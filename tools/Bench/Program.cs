using System.Diagnostics;
using System.Globalization;
using Mewbay.Bench;
using Mewbay.Desktop;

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
using var window = Process.Start(
    new ProcessStartInfo("dotnet", [typeof(WindowFigures).Assembly.Location, "window", folder.FullName]).WithoutDisplay()
)!;
window.WaitForExit();
folder.Delete(recursive: true);
return window.ExitCode;
