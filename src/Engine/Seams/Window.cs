namespace Mewbay.Engine;

/// The window and the process behind it.
public interface IWindow
{
    void Quit();

    /// Saves the picture that is on screen as a PNG in the player's folder and gives its path; none when that fails.
    string? TakePicture();

    /// Whether letters are being typed, so that the system can offer its keyboard or input method.
    bool Typing { set; }
}

public sealed class NoWindow : IWindow
{
    public bool HasQuit;

    public void Quit() => HasQuit = true;

    public string? TakePicture() => null;

    public bool Typing { get; set; }
}
