using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Somebody who visits the resort, in what he wears today.</summary>
public abstract class Visitor : Walker
{
    public Data_Guest data_Guest { get; private set; } = new();

    /// <summary>What he wears, as the wardrobe counts outfits.</summary>
    public int ClosetId { get; protected set; }

    protected void Dress(Data_Guest who)
    {
        data_Guest = who;
        (ClosetId, Look) = who.IsSpecial ? (0, who.Look) : Wardrobe.Choose(who);
    }

    /// <summary>When the resort has done something for him for the first time, he goes into the collection book, and his page opens. It waits in the
    /// inbox while the player is busy, and when it wasn't he who `asked` for it.</summary>
    protected void GetDictionary_Guest(bool asked)
    {
        if (data_Guest is not { Guest_Open: 1, Guest_Get: 0 })
            return;
        Sfx.Get_Dictionary.Play();
        Json_Guest.instance.Get_Guest(data_Guest.index);
        var game = GameManager.instance;
        if (game.isGameInitialize && (!asked || !game.PlayerIsFree || World.Screens.AnyVisible))
            Json_MessageBox.instance.Input_MessageBox(Data_MessageBox.Guest, data_Guest.IsSpecial ? 1 : 0, data_Guest.index);
        else if (game.isGameInitialize && data_Guest.IsSpecial)
            UIManager.instance.Run(Introduce(data_Guest));
        else if (game.isGameInitialize)
            ShowPage(data_Guest);
        UIManager.instance.Dictionary_Notice = true;
        if (data_Guest.index == GuestId.Clementine)
            ReportManager.instance.Get_Report(Report.Gardener);
        if (!data_Guest.IsSpecial)
            Deeds.Count(Deed.GuestMet);
    }

    /// <summary>There is something to be seen of him that his page would cover.</summary>
    protected virtual bool Performs => false;

    static void ShowPage(Data_Guest guest) => UIManager.Open<UI_DictionaryInfo>().Show_Info(guest);

    /// <summary>Special guests are introduced as they leave.</summary>
    IEnumerator Introduce(Data_Guest guest)
    {
        yield return Wait.Until(() => !Performs);
        Surprises.instance.Announce(() => ShowPage(guest), seen: () => guest.Guest_Notice != 0);
    }
}
