using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Somebody who asks the player for one thing after the other. `name` is how tables, screens and events call the line.</summary>
public sealed class Giver(string name, string look, Func<IQuestLine> line, Money[] pays, Errand[] errands)
{
    /// <summary>He comes when it is open.</summary>
    public RoomPlan? Room { private get; init; }

    bool Here => Room == null || ScreenControl.instance[Room.Number].Open;

    /// <summary>The room on screen is his.</summary>
    public bool AtHome => Room == ScreenControl.instance.Here.Plan;

    public string Name => name;
    public string Look => look;
    public string Screen => $"UI-Popup_{name}Quest";
    public IReadOnlyList<Data_Quest> Quests => line().Quests;

    static Preferences Preferences => World.Current.Platform.Preferences;

    /// <summary>His first appearance is over.</summary>
    public bool Known
    {
        get => Preferences.Int("First_Open" + name) == 1;
        set => Preferences.Set("First_Open" + name, value ? 1 : 0);
    }

    /// <summary>One for each of his quests.</summary>
    public IReadOnlyList<Errand> Asks => errands;

    public Errand Errand(Data_Quest quest) => errands[quest.index - 100];

    /// <summary>What he asks for now: the first quest that isn't claimed. None while he rests.</summary>
    public Data_Quest? Current => Quests.FirstOrDefault(quest => quest.Clear_Check == 0);

    public bool Ready(Data_Quest quest) => Errand(quest).Progress(quest) >= quest.Clear_Value;

    public Present? Reward(Data_Quest quest) => pays.ElementAtOrDefault(quest.Reward_Kind) is { } money ? new Sum(money, quest.Reward_Value) : null;

    bool Finished => Quests.All(quest => quest.Clear_Check != 0);

    /// <summary>Marks a quest as claimed; the reward is underway from then on.</summary>
    public void Claim(Data_Quest quest, Vector2 from)
    {
        if (quest.Clear_Check != 0)
            return;
        int number = quest.index - 100;
        World.Current.Platform.Analytics.Send(
            Errand(quest).Word is { } word ? $"{name}Quest{number}_{word}" : $"{name}Quest_{number + 1:00}_Complete"
        );
        quest.Clear_Check = 1;
        line().Save();
        Reward(quest)?.Give(from);
        if (Current is { } next)
            Errand(next).Asked();
    }

    /// <summary>Something was done that his quests may count.</summary>
    public void Did(Deed deed, int times)
    {
        foreach (var quest in Quests.Where(quest => Errand(quest).Counts == deed))
            if (Errand(quest).Ahead || (Present == this && Known && Current == quest))
                line().PutData(quest.index, times);
    }

    /// <summary>Pang leads through the first evenings, up to the door of the salon.</summary>
    public static readonly Giver Guide =
            new("Guide", "business/pang", () => Json_GuideQuest.instance, [Money.Apple, Money.Catnip, Money.Crystal], Errands.Guide),
        Aily =
            new("Aily", "business/aily", () => Json_AilyQuest.instance, [Money.Apple, Money.Crystal, Money.Wool], Errands.Aily)
            {
                Room = RoomPlan.Hair,
            },
        Wei =
            new("Wei", "business/wei", () => Json_WeiQuest.instance, [Money.Apple, Money.Crystal, Money.Shell], Errands.Wei)
            {
                Room = RoomPlan.Waterpark,
            },
        Harold =
            new("Harold", "business/harold", () => Json_HaroldQuest.instance, [Money.Crystal, Money.Starfish], Errands.Harold)
            {
                Room = RoomPlan.Dock,
            },
        /// <summary>Of earlier days. She doesn't come any more, but saves know her quests.</summary>
        Luna = new("Luna", "business/luna", () => Json_LunaQuest.instance, [Money.Apple, Money.Catnip, Money.Wool], Errands.Luna);

    /// <summary>Each comes when the one before has nothing left to ask for.</summary>
    public static readonly Giver[] All = [Guide, Aily, Wei, Harold];

    /// <summary>Who has something to ask for; none while everybody rests.</summary>
    public static Giver? Present => All.FirstOrDefault(giver => !giver.Finished) is { Here: true, Current: not null } giver ? giver : null;
}
