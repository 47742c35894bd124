using System.ComponentModel;
using System.Diagnostics;
using Mewbay.Engine;

namespace Mewbay.Desktop;

/// <summary>Links open in the browser or the mail program; what is shared goes onto the clipboard, and its picture is shown in its folder.</summary>
sealed class DesktopSharing(ILog log) : ISharing
{
    public string Clipboard
    {
        get => Sdl.Clipboard;
        set => Sdl.Clipboard = value;
    }

    public void Share(string text, string? picture)
    {
        Clipboard = text;
        if (picture != null)
            Start(Path.GetDirectoryName(picture)!);
    }

    public bool Open(string address) => Links.Allowed(address) && Start(address);

    bool Start(string target)
    {
        try
        {
            using var started = Process.Start(new ProcessStartInfo(target) { UseShellExecute = true });
            return true;
        }
        catch (Exception e) when (e is Win32Exception or InvalidOperationException or PlatformNotSupportedException)
        {
            log.Fault($"{target} can't be opened", e);
            return false;
        }
    }
}
