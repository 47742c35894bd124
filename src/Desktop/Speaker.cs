using Mewbay.Engine;
using Microsoft.Xna.Framework.Audio;

namespace Mewbay.Desktop;

/// Plays the sounds of a folder. Without a sound card it stays silent.
sealed class Speaker(string folder, ILog log) : ISound
{
    readonly Dictionary<string, SoundEffect?> sounds = [];
    bool silent;

    public IVoice Play(string sound, float volume = 1, float pitch = 0, bool loops = false)
    {
        var voice = new Voice();
        if (silent)
            return voice;
        try
        {
            if (!sounds.TryGetValue(sound, out var effect))
                sounds[sound] = effect = Load(sound);
            voice.Begin(effect?.CreateInstance(), volume, Math.Clamp(pitch, -1, 1), loops);
        }
        catch (Exception e) when (e is NoAudioHardwareException or DllNotFoundException)
        {
            silent = true;
            log.Say($"there is no sound: {e.Message}");
        }
        catch (InstancePlayLimitException) { }
        return voice;
    }

    SoundEffect? Load(string sound)
    {
        // Files are called "05-credit.wav": the number is what the game knows, the word is for people.
        var place = Path.Combine(folder, Path.GetDirectoryName(sound)!);
        var file = Directory.Exists(place) ? Directory.EnumerateFiles(place, Path.GetFileName(sound) + "*").FirstOrDefault() : null;
        if (file == null)
            log.Say($"there is no sound {sound}");
        return file == null ? null
            : file.EndsWith(".ogg") ? Ogg.Load(file)
            : SoundEffect.FromFile(file);
    }

    sealed class Voice : IVoice
    {
        SoundEffectInstance? instance;

        public void Begin(SoundEffectInstance? playing, float volume, float pitch, bool loops)
        {
            if ((instance = playing) == null)
                return;
            (instance.Volume, instance.Pitch, instance.IsLooped) = (volume, pitch, loops);
            instance.Play();
        }

        public bool Playing => instance?.State == SoundState.Playing;

        public float Volume
        {
            get => instance?.Volume ?? 0;
            set
            {
                if (instance != null)
                    instance.Volume = Math.Clamp(value, 0, 1);
            }
        }

        public void Pause() => instance?.Pause();

        public void Resume() => instance?.Resume();

        public void Stop() => instance?.Stop();
    }
}
