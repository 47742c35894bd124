/*
 * Puts a recording sound in the place of the platform's and checks which music and effects the
 * game asks for. Hall keeps one voice for each piece of music and a list of effects with their
 * pitch. Heard names the pieces that were audible since the last call and begins a new span. Two
 * calls with no play between them therefore tell what sounds right now: the first throws away the
 * fade, the second reads the present volumes.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class MusicTests
{
    /// <summary>Remembers the loudest moment of each piece since the last look.</summary>
    sealed class Hall : ISound
    {
        /// <summary>
        /// Kept by name: a piece that is played again replaces its earlier voice, and the loudness
        /// of that one is forgotten.
        /// </summary>
        readonly Dictionary<string, Voice> pieces = [];

        public readonly List<(string Sound, float Pitch)> Effects = [];

        public IVoice Play(string sound, float volume = 1, float pitch = 0, bool loops = false)
        {
            // Setting Volume here runs the setter, so a piece that starts loud is audible from its
            // first moment.
            if (sound.StartsWith("music/"))
                return pieces[sound] = new Voice { Volume = volume };
            Effects.Add((sound, pitch));
            return new Voice();
        }

        public string Heard()
        {
            var heard = pieces.Where(p => p.Value.Loudest > 0).Select(p => p.Key["music/".Length..]).Order().ToArray();
            // The peak falls to the present volume and not to 0, or a piece that plays on evenly
            // would be missing from the next span.
            foreach (var voice in pieces.Values)
                voice.Loudest = voice.Volume;
            return string.Join(' ', heard);
        }

        sealed class Voice : IVoice
        {
            public float Loudest;
            public bool Playing => true;
            public float Volume
            {
                get;
                // Stores the new volume first and then compares it: .2, .8, .1 leaves Loudest at
                // .8.
                set => Loudest = Math.Max(Loudest, field = value);
            }

            public void Pause() { }

            public void Resume() { }

            public void Stop() { }
        }
    }

    [Fact]
    public void What_is_heard_most_is_never_quite_the_same()
    {
        var resort = new Resort().Open();
        var hall = new Hall();
        resort.World.Platform.Sound = hall;
        // Five equal deliveries at one moment must give five different pitches, each at most .06
        // from the normal one.
        for (int i = 0; i < 5; i++)
            ItemManager.instance.Deliver(Money.Apple, 1).Send(default, "apple");
        resort.World.Play(1);
        var pitches = hall.Effects.Where(effect => effect.Sound == "effects/05").Select(effect => effect.Pitch).ToList();
        Assert.Equal(5, pitches.Distinct().Count());
        Assert.All(pitches, pitch => Assert.InRange(pitch, -.06f, .06f));
    }

    [Fact]
    public void Each_place_has_its_music_and_none_is_heard_once_it_is_switched_off()
    {
        var resort = new Resort();
        var hall = new Hall();
        // In place before the resort opens, so the first look covers the whole opening, and a
        // second piece sounding in it would be named as well.
        resort.World.Platform.Sound = hall;
        resort.Open().World.Play(1);
        Assert.Equal("00", hall.Heard());

        ScreenControl.instance.Jump(RoomNumber.Dock);
        SoundManager.instance.Change_BGM_Room();
        resort.World.Play(1);
        hall.Heard();
        Assert.Equal("09 waves", hall.Heard());

        // Builders make no music; the salon does as soon as it opens.
        ScreenControl.instance.Jump(RoomNumber.Hair);
        SoundManager.instance.Change_BGM_Room();
        resort.World.Play(1);
        hall.Heard();
        Assert.Equal("00", hall.Heard());
        Money.Honor.Get(200);
        // Nobody asks for a change of music here; opening the room must bring it.
        ScreenControl.instance[RoomNumber.Hair].TryOpen();
        resort.World.Play(1);
        hall.Heard();
        Assert.Equal("10", hall.Heard());

        // Switched off while one piece still fades into the other.
        ScreenControl.instance.Jump(RoomNumber.Massage);
        SoundManager.instance.Change_BGM_Room();
        // Long enough to begin the fade, too short to end it.
        resort.World.Play(.1);
        Json_OptionData.instance.OptionData.Option_BGM = 1;
        SoundManager.instance.BGM_OnOff();
        // Ends the span in which the fade was still audible. The next look covers a full second,
        // so a fade that went on raising a volume would be noticed.
        hall.Heard();
        resort.World.Play(1);
        Assert.Equal("", hall.Heard());
    }
}
