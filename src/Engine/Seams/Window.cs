namespace Mewbay.Engine;

/// The window and the process behind it.
public interface IWindow
{
    void Quit();

    /// Whether everything that the last picture should have shown was there.
    bool Complete { get; }

    /// Saves the picture that is on screen now as a PNG in the player's folder. A moment later `taken` gets its path; none when that failed.
    void TakePicture(Action<string?> taken);

    /// Whether letters are being typed, so that the system can offer its keyboard or input method.
    bool Typing { set; }
}

public sealed class NoWindow : IWindow
{
    public bool HasQuit;

    public void Quit() => HasQuit = true;

    public bool Complete => true;

    public void TakePicture(Action<string?> taken) => taken(null);

    public bool Typing { get; set; }
}
