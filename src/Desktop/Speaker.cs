using Mewbay.Engine;
using Microsoft.Xna.Framework.Audio;

namespace Mewbay.Desktop;

/// <summary>Plays the sounds of a folder. Without a sound card it stays silent.</summary>
sealed class Speaker(string folder, ILog log) : ISound
{
    readonly Dictionary<string, string[]> files = [];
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
                if (!effects.TryGetValue(file, out var effect))
                    effects[file] = effect = SoundEffect.FromFile(file);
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

    /// <summary>One of a sound's files; where there are several, never the same twice in a row.</summary>
    internal string? File(string sound)
    {
        if (!files.TryGetValue(sound, out var all))
            files[sound] = all = Find(sound);
        if (all.Length > 1)
        {
            // The first is the one that was heard last.
            int next = Random.Shared.Next(1, all.Length);
            (all[0], all[next]) = (all[next], all[0]);
        }
        return all.FirstOrDefault();
    }

    /// <summary>Files are called "05-get-apple.wav": the game knows the number, people the words.</summary>
    string[] Find(string sound)
    {
        var place = Path.Combine(folder, Path.GetDirectoryName(sound)!);
        string[] all = Directory.Exists(place) ? Directory.GetFiles(place, Path.GetFileName(sound) + "*") : [];
        if (all.Length == 0)
            log.Say($"there is no sound {sound}");
        return all;
    }

    sealed class Voice : IVoice
    {
        SoundEffectInstance? player;

        public void Begin(SoundEffectInstance player, float volume, float pitch)
        {
            (this.player, player.Volume, player.Pitch) = (player, volume, Math.Clamp(pitch, -1, 1));
            player.Play();
        }

        /// <summary>Whether the sound has come to its end; its player is given back then.</summary>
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
