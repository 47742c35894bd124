namespace Mewbay.Engine;

/// <summary>Plays sounds by name: "effects/05", "music/01". A machine without sound stays silent.</summary>
public interface ISound
{
    IVoice Play(string sound, float volume = 1, float pitch = 0, bool loops = false);
}

/// <summary>One sound that is playing.</summary>
public interface IVoice
{
    bool Playing { get; }

    /// <summary>0 to 1.</summary>
    float Volume { get; set; }
    void Pause();
    void Resume();
    void Stop();
}

/// <summary>Plays nothing and remembers what it was asked for.</summary>
public sealed class Silence : ISound
{
    public readonly List<string> Asked = [];

    public IVoice Play(string sound, float volume = 1, float pitch = 0, bool loops = false)
    {
        if (Asked.Count > 1000)
            Asked.Clear();
        Asked.Add(sound);
        return new Voice { Volume = volume, Playing = loops };
    }

    sealed class Voice : IVoice
    {
        public bool Playing { get; set; }
        public float Volume { get; set; }

        public void Pause() { }

        public void Resume() { }

        public void Stop() => Playing = false;
    }
}
