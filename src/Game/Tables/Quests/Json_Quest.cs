namespace Mewbay.Game;

/// <summary>A quest of one of the resort's characters. The first that isn't cleared is the current one.</summary>
public abstract class Data_Quest : Row
{
    public string Name = "",
        Content = "";

    [Saved]
    public int Now_Value;
    public int Clear_Value,
        Reward_Kind,
        Reward_Value;

    [Saved]
    public int Clear_Check;
}

public abstract class Data_Quest_WithTip : Data_Quest
{
    public string Tip = "";
}

/// <summary>The quests of one character, whoever it is.</summary>
public interface IQuestLine
{
    IReadOnlyList<Data_Quest> Quests { get; }
    void PutData(int id, int value);
    void Save();
}

/// <summary>The quests of one character.</summary>
public abstract class Json_Quest<TSelf, TRow>(int number, string name, string cloudName, string? firstOpen = null)
    : Table<TSelf, TRow>(number, name, Merge.ByIndex, cloudName),
        IQuestLine
    where TSelf : Json_Quest<TSelf, TRow>
    where TRow : Data_Quest, new()
{
    readonly string? firstOpen = firstOpen;
    bool lost;

    public IReadOnlyList<Data_Quest> Quests => Rows;

    /// <summary>Who has cleared all quests needn't see their giver's first appearance any more.</summary>
    protected override void Loaded()
    {
        if (firstOpen != null && Rows.TrueForAll(r => r.Clear_Check != 0))
            World.Platform.Preferences.Set(firstOpen, 1);
    }

    protected override void Lost() => lost = true;

    /// <summary>Whoever knows the next giver has nothing left to do for this one.</summary>
    public override void Data_Repair()
    {
        if (lost && Giver.All.SkipWhile(giver => giver.Quests != Quests).Skip(1).Any(giver => giver.Known))
            SetAll(1);
        lost = false;
    }

    /// <summary>Counts something that was done for a quest.</summary>
    public void PutData(int id, int value)
    {
        foreach (var quest in Rows.Where(r => r.index == id))
            quest.Now_Value += value;
        Save();
    }

    protected void SetAll(int cleared)
    {
        foreach (var quest in Rows)
            quest.Clear_Check = cleared;
        Save();
    }

    /// <summary>Whether the save that was loaded knew a quest that isn't cleared.</summary>
    protected bool WasUnfinished => Records.Any(r => r.Clear_Check == 0);
}

[Prefix("Guide_")]
public sealed class Data_GuideQuest : Data_Quest_WithTip;

public sealed class Json_GuideQuest() : Json_Quest<Json_GuideQuest, Data_GuideQuest>(23, "Guide_Quest", "Cloud_GuideQuest")
{
    /// <summary>Older saves had quests of Luna's after the guide's: only who had cleared both is done with the guide.</summary>
    public void Check_Progress_GuideQuest() => SetAll(WasUnfinished || Json_LunaQuest.instance.Unfinished ? 0 : 1);
}

[Prefix("Luna_")]
public sealed class Data_LunaQuest : Data_Quest;

public sealed class Json_LunaQuest() : Json_Quest<Json_LunaQuest, Data_LunaQuest>(25, "Luna_Quest", "Cloud_LunaQuest")
{
    public bool Unfinished => WasUnfinished;
}

[Prefix("Aily_")]
public sealed class Data_AilyQuest : Data_Quest_WithTip;

public sealed class Json_AilyQuest() : Json_Quest<Json_AilyQuest, Data_AilyQuest>(26, "Aily_Quest", "Cloud_AilyQuest", "First_OpenAily");

[Prefix("Wei_")]
public sealed class Data_WeiQuest : Data_Quest_WithTip;

public sealed class Json_WeiQuest() : Json_Quest<Json_WeiQuest, Data_WeiQuest>(31, "Wei_Quest", "Cloud_WeiQuest", "First_OpenWei");

[Prefix("Harold_")]
public sealed class Data_HaroldQuest : Data_Quest_WithTip;

public sealed class Json_HaroldQuest()
    : Json_Quest<Json_HaroldQuest, Data_HaroldQuest>(66, "Fishing_Guide_Quest", "Cloud_HaroldQuest", "First_OpenHarold");
