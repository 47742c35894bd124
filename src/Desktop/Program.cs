using Mewbay.Desktop;
using Mewbay.Game;

var options = new Options(args);
if (options["picture"] != null)
    return PictureTaker.Run(options);
var log = new Diary(options.Data);
AppDomain.CurrentDomain.UnhandledException += (_, fault) => log.Fault("the game has to end", fault.ExceptionObject as Exception);
try
{
    using var window = new MainWindow(options, log, Start.Begin);
    window.Run();
    return 0;
}
catch (Exception e)
{
    log.Fault("the game has to end", e);
    return 1;
}
