using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

/// A line of a conversation: the keys of name and words, the speaker's portrait by its number, and where he stands:
/// 0 on the right, 1 on the left; -1 when nobody is to be seen.
public readonly record struct Line(string Name, string Words, int Portrait, int Side)
{
    /// Everybody has four faces: calm, glad, surprised and worried.
    static readonly string[] speakers = ["pang", "luna", "meshi", "mei", "aily", "wei", "vin", "harold"],
        faces = ["", "/happy", "/surprised", "/sad"];

    public static Line Of(Data_Tutorial_New line) =>
        new(line.Tutorial_Character_Name, line.Tutorial_Content, line.Tutorial_Image, line.Tutorial_Image_Position);

    public string Picture => $"portrait/business/{speakers[Math.Clamp(Portrait / faces.Length, 0, speakers.Length - 1)]}{faces[Math.Abs(Portrait) % faces.Length]}";
}

/// People of the resort speak to the player over everything else. A tap anywhere goes on. It is no screen, so the resort lives on behind it.
public sealed class Dialogue : Button
{
    readonly TalkBox box = new()
    {
        Anchor = new(.5f, 1),
        Position = new(0, -330),
        LettersPerSecond = 15,
    };
    readonly SoapButton skip;
    bool read;

    public Dialogue(Action skipAll)
    {
        (Grow, On, Tap) = (new(1), false, box.GoOn);
        Add(box);
        skip = Add(Kit.Button("Tutorial_Skip", skipAll, Tone.Quiet, 220));
        (skip.Anchor, skip.Position) = (default, new(150, 196));
        box.Read = () => read = true;
    }

    /// Ends when the last line has been read.
    public IEnumerator Tell(IEnumerable<Line> lines, bool skips = false)
    {
        (On, skip.On) = (true, skips);
        box.Empty();
        foreach (var line in lines)
        {
            box.Say(Texts.Get(line.Name), line.Picture, Texts.Get(line.Words), line.Side);
            read = false;
            yield return Wait.Until(() => read);
        }
        Leave();
    }

    public void Leave() => On = false;
}
