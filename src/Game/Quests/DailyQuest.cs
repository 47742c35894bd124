namespace Mewbay.Game;

/// <summary>What the quests of a day count, in the order of their types, as their texts are called.</summary>
public enum DailyQuest
{
    Ads,
    Massages,
    Apples,
    Invitations,
    Arrivals,
    Rests,
    Chats,
    Trash,
    Wigs,
    Haircuts,
}
