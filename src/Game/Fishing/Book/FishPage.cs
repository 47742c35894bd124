/*
 * Lays out one fish with its level and four notes, each of which is locked, waiting to be opened,
 * or read. Write builds the notes from their present state, first in the constructor and again
 * after Open has marked one as taken, which turns its button into the text.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>A fish in Harold's book: how well one knows it, and what he has written about it.</summary>
public sealed class FishPage : Node
{
    const float Wide = 720;
    readonly Data_Fishes fish;
    readonly Stack notes = Column();

    public FishPage(Data_Fishes fish, float height)
    {
        (this.fish, Size) = (fish, new(Wide, height));
        var stage = new Skin("stage", 700, 340) { Clips = true, Kids = [Rays(), new Sprite(fish.Picture, 290)] };
        var known = new Gauge(440, "honey", 34) { Share = fish.Known };
        var level = Row(Line(Type.Name, Texts.Get("Popup_Skill_Level_Short", fish.Level)), known);
        Write();
        Add(new ListView(Wide, height, Column(stage, Heading(fish.Fishing_Fish_Name), level, notes)));
    }

    void Write()
    {
        notes.Clear();
        Node[] texts = [Bait(), Tale(fish.Fishing_Fish_Content_00), Tale(fish.Fishing_Fish_Content_01), Tale(fish.Fishing_Fish_Content_02)];
        // Notes and texts are paired by position, the first with the bait, and Zip stops at the
        // shorter of the two. A note for level 3 on a fish of level 2 shows the lock and a 3.
        foreach (var (note, text) in fish.Notes.Zip(texts))
            notes.Add<Node>(
                note.Read ? Inset(680, text)
                : note.Waits ? PlainButton($"{Texts.Icon(Money.Crystal.Icon)} +{note.Crystals}", () => Open(note), Tone.Buy, 420)
                : Inset(680, new Label(Type.Body.In(Ink.Faint), $"{Texts.Icon("lock")} {Texts.Get("Fishery_Fish_05")} {note.Level}"))
            );
    }

    void Open(FishNote note)
    {
        Click();
        note.Open();
        Write();
    }

    static Words Tale(string key) => new(Type.Message, key) { WrapAt = 620 };

    Node Bait()
    {
        // The first bait of the fish's group stands for the whole group; a group without a row
        // would fail here.
        var bait = Json_Fishing_Bait.instance.Rows.Find(row => row.Fishing_Bait_Group == fish.Fishing_Fish_Bait_Group)!;
        return Row(new Words(Type.Name, fish.Fishing_Bait_Field_00), new Sprite(bait.Picture, 84), new Words(Type.Name, bait.Title));
    }
}
