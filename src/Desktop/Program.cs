using System.Runtime.InteropServices;
using Mewbay.Desktop;
using Mewbay.Engine;
using Mewbay.Game;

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
    bool asked = false;
    // Ctrl-C, a machine that shuts down, a terminal that closes: the game saves first. Who asks twice doesn't want to wait.
    void End(PosixSignalContext signal)
    {
        (signal.Cancel, asked) = (!asked, true);
        window.Exit();
    }
    using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
    using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
    using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, End);
    window.Run();
    return 0;
}
catch (Exception e)
{
    log.Fault("the game has to end", e);
    return 1;
}
