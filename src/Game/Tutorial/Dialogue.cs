using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A line of a conversation: the keys of name and words, the speaker's portrait by its number, and where he stands:
/// 0 on the right, 1 on the left; -1 when nobody is to be seen.</summary>
public readonly record struct Line(string Name, string Words, int Portrait, int Side)
{
    /// <summary>Who speaks in the tables, in their order, with all his faces. Those of the house have four; guests are calm, glad or sad.</summary>
    static readonly string[] portraits =
    [
        .. new[] { "pang", "luna", "meshi", "mei", "aily", "wei", "vin", "harold", "som" }.SelectMany(who => Faces("business/" + who, "/happy", "/surprised", "/sad")),
        .. new[] { (1, 2), (2, 2), (5, 2), (6, 2), (9, 3), (10, 2), (12, 2), (15, 2), (16, 3), (17, 2), (18, 1), (20, 1), (21, 1), (3, 3), (19, 1) }.SelectMany(guest =>
            Faces($"special/{guest.Item1:00}", "/happy", "/sad").Take(guest.Item2)
        ),
    ];

    static IEnumerable<string> Faces(string who, params string[] faces) => [who, .. faces.Select(face => who + face)];

    public static Line Of(Data_Tutorial_New line) =>
        new(line.Tutorial_Character_Name, line.Tutorial_Content, line.Tutorial_Image, line.Tutorial_Image_Position);

    public static Line Of(Data_Special_Story line) =>
        new(line.Story_Character_Name, line.Story_Content, line.Story_Image, line.Story_Image_Position);

    public string Picture => "portrait/" + portraits[Math.Clamp(Portrait, 0, portraits.Length - 1)];
}

/// <summary>People of the resort speak to the player over everything else. A tap anywhere goes on. It is no screen, so the resort lives on behind
/// it.</summary>
public sealed class Dialogue : Button
{
    readonly TalkBox box = new()
    {
        Anchor = new(.5f, 1),
        Position = new(0, -330),
        LettersPerSecond = 15,
    };
    readonly SoapButton skip;
    bool read,
        skipped;

    /// <summary>What skipping means, if it is more than to end this conversation.</summary>
    public Dialogue(Action? skipAll = null)
    {
        (Grow, On, Tap) = (new(1), false, box.GoOn);
        Add(box);
        skip = Add(skipAll == null ? Kit.Button("Tutorial_Skip", Skip, Tone.Quiet, 220) : Kit.Button("Tutorial_SkipAll", skipAll, Tone.Quiet, 400));
        // On both sides stand the icons of the resort.
        (skip.Anchor, skip.Position) = (new(.5f, 0), new(0, 196));
        box.Read = () => read = true;
    }

    /// <summary>Ends when the last line has been read.</summary>
    public IEnumerator Tell(IEnumerable<Line> lines, bool skips = false)
    {
        (On, skip.On) = (true, skips);
        skipped = false;
        box.Begin();
        foreach (var line in lines)
        {
            // The rabbit names his stake.
            box.Say(Texts.Get(line.Name), line.Picture, Texts.Get(line.Words, UI_Minigame_SpaceRabbit.Stake), line.Side);
            read = false;
            yield return Wait.Until(() => read || skipped);
            if (skipped)
                break;
        }
        Leave();
    }

    void Skip()
    {
        Kit.Click();
        skipped = true;
    }

    public void Leave() => On = false;
}
