using System.Runtime.InteropServices;
using Mewbay.Desktop;
using Mewbay.Engine;
using Mewbay.Game;
using Microsoft.Xna.Framework.Graphics;

var options = new Options(args);
if (options.AsksForHelp)
{
    Console.WriteLine(Options.Help);
    return 0;
}
if (options["picture"] != null)
    return PictureTaker.Run(options);
Sdl.Prepare();
using var claim = Claim.Take(options.Data);
bool free = claim != null;
ILog log = free ? new Diary(options.Data) : new TextLog(Console.Out);
AppDomain.CurrentDomain.UnhandledException += (_, fault) => log.Fault("the game has to end", fault.ExceptionObject as Exception);
try
{
    using var window = free ? new MainWindow(options, log, Start.Begin) : MainWindow.Small(options, log, Start.Refuse);
    if (Sdl.LacksDisplay)
    {
        log.Fault("there is no display for the window");
        return 1;
    }
    long? asked = null;
    // Ctrl-C, a machine that shuts down, a terminal that closes: the game saves first. Who asks again after a second doesn't want to wait;
    // a system that ends a session may send two signals at once.
    void End(PosixSignalContext signal)
    {
        asked ??= Environment.TickCount64;
        signal.Cancel = Environment.TickCount64 - asked < 1000;
        window.Exit();
    }
    using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
    using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
    using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, End);
    window.Run();
    // All is on the disk. Some drivers never let a window go, and the next start shouldn't wait for them.
    claim?.Dispose();
    return 0;
}
catch (Exception e)
{
    log.Fault("the game has to end", e);
    claim?.Dispose();
    // Who has started it with a click sees no log.
    Sdl.Tell(
        e is NoSuitableGraphicsDeviceException
            ? "Mewbay draws with OpenGL, and this machine offers none. A newer driver for its graphics card may help."
            : $"The game has to end. {e.Message}"
    );
    return 1;
}
