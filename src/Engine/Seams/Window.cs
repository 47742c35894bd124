namespace Mewbay.Engine;

/// <summary>The window and the process behind it.</summary>
public interface IWindow
{
    void Quit();

    /// <summary>Whether everything that the last picture should have shown was there.</summary>
    bool Complete { get; }

    /// <summary>Saves the picture that is on screen now as a PNG in the player's folder. A moment later `taken` gets its path; none when that
    /// failed.</summary>
    void TakePicture(Action<string?> taken);

    /// <summary>Whether letters are being typed, so that the system can offer its keyboard or input method.</summary>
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
