using Mewbay.Engine;
using Microsoft.Xna.Framework.Audio;

namespace Mewbay.Desktop;

/// Plays the sounds of a folder. Without a sound card it stays silent.
sealed class Speaker(string folder, ILog log) : ISound
{
    readonly Dictionary<string, string?> files = [];
    readonly Dictionary<string, SoundEffect> effects = [];
    readonly List<Voice> voices = [];
    bool silent;

    public IVoice Play(string sound, float volume = 1, float pitch = 0, bool loops = false)
    {
        // Voices are few: who has finished makes room.
        voices.RemoveAll(v => v.Left());
        var voice = new Voice();
        if (silent || File(sound) is not { } file)
            return voice;
        try
        {
            if (file.EndsWith(".ogg"))
                voice.Begin(new Music(file, loops).Player, volume, 0);
            else
            {
                if (!effects.TryGetValue(sound, out var effect))
                    effects[sound] = effect = SoundEffect.FromFile(file);
                var player = effect.CreateInstance();
                player.IsLooped = loops;
                voice.Begin(player, volume, pitch);
            }
            voices.Add(voice);
        }
        catch (Exception e) when (e is NoAudioHardwareException or DllNotFoundException)
        {
            silent = true;
            log.Say($"there is no sound card: {e.Message}");
        }
        catch (InstancePlayLimitException) { }
        return voice;
    }

    /// Files are called "05-get-apple.wav": the game knows the number, people the words.
    string? File(string sound) => files.TryGetValue(sound, out var file) ? file : files[sound] = Find(sound);

    string? Find(string sound)
    {
        var place = Path.Combine(folder, Path.GetDirectoryName(sound)!);
        var file = Directory.Exists(place) ? Directory.EnumerateFiles(place, Path.GetFileName(sound) + "*").FirstOrDefault() : null;
        if (file == null)
            log.Say($"there is no sound {sound}");
        return file;
    }

    sealed class Voice : IVoice
    {
        SoundEffectInstance? player;

        public void Begin(SoundEffectInstance player, float volume, float pitch)
        {
            (this.player, player.Volume, player.Pitch) = (player, volume, Math.Clamp(pitch, -1, 1));
            player.Play();
        }

        /// Whether the sound has come to its end; its player is given back then.
        public bool Left()
        {
            if (player is not { State: SoundState.Stopped })
                return player == null;
            Stop();
            return true;
        }

        public bool Playing => player?.State == SoundState.Playing;

        public float Volume
        {
            get => player?.Volume ?? 0;
            set => player?.Volume = Math.Clamp(value, 0, 1);
        }

        public void Pause() => player?.Pause();

        public void Resume() => player?.Resume();

        public void Stop()
        {
            player?.Dispose();
            player = null;
        }
    }
}
