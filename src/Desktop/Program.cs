using Mewbay.Desktop;

var options = new Options(args);
if (options["picture"] != null)
    return PictureTaker.Run(options);
using var window = new GameWindow(options);
window.Run();
return window.Fault == null ? 0 : 1;
