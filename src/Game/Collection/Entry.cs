namespace Mewbay.Game;

/// <summary>Somebody who has a place in the collection book.</summary>
public abstract class Entry
{
    public abstract bool Known { get; }

    /// <summary>As he is photographed.</summary>
    public abstract string Look { get; }

    /// <summary>As he is today.</summary>
    public virtual string Wears => Look;
    public abstract string Name { get; }
    public abstract string About { get; }

    /// <summary>What he wishes for, and how he is.</summary>
    public virtual IEnumerable<string> Lines => [];

    /// <summary>The name of his page among the screens, and what is said when it is shared.</summary>
    public abstract string Page { get; }
    public virtual string Shared => "Popup_Share_01";

    /// <summary>Something to wear has come that nobody has looked at yet.</summary>
    public virtual bool NewClothes => false;

    /// <summary>Opens what he can wear; nothing for those who always wear the same.</summary>
    public virtual Action? Closet => null;

    /// <summary>Tells once more what he told when he first came.</summary>
    public virtual Action? Story => null;

    /// <summary>The book has never shown him.</summary>
    protected abstract bool IsNew { get; }

    /// <summary>The book shows him from now on.</summary>
    protected abstract void Note();

    /// <summary>Whether the book has never shown him, which it does with this.</summary>
    public bool Meet()
    {
        if (!IsNew)
            return false;
        Note();
        return true;
    }

    /// <summary>A guest has come whom the book has never shown. Staff and clothes don't call again at each start: the player may never turn to their
    /// pages.</summary>
    public static bool Calls => Guests.Any(guest => guest.IsNew);

    /// <summary>A place is kept for everybody who may come.</summary>
    public static IEnumerable<Entry> Guests => Json_Guest.instance.Rows.Select(guest => new GuestEntry(guest));

    public static IEnumerable<Entry> Managers => Json_Staff_Business.instance.Rows.Select(staff => new ManagerEntry(staff));

    public static IEnumerable<Entry> Staff(StaffKind kind) => kind.Looks.Select(look => new StaffEntry(kind, look));
}

public sealed class GuestEntry(Data_Guest guest) : Entry
{
    public override bool Known => guest.Guest_Get == 1;
    public override string Look => guest.Look;
    public override string Name => guest.Guest_Name;
    public override string About => guest.Guest_Content;
    public override IEnumerable<string> Lines => GuestLines.Of(guest);
    public override string Page => guest.IsSpecial ? "Special" : "Guest";
    public override string Shared => "Popup_Share_00";
    public override bool NewClothes => Wardrobe.Of(guest).Any(outfit => outfit.New);
    public override Action? Closet => guest.IsSpecial ? null : () => UIManager.Open<UI_Guest_Closet>().GetClosetData(guest);

    public override Action? Story =>
        SpecialGuestManager.instance.All.FirstOrDefault(special => special.Row == guest) is { } teller
            ? () => SpecialGuestManager.instance.Show_SpecialStory(teller.Story)
            : null;

    protected override bool IsNew => Known && guest.Guest_Notice == 0;

    protected override void Note()
    {
        guest.Guest_Notice = 1;
        Json_Guest.instance.Save();
        Json_MessageBox.instance.Forget(Data_MessageBox.Guest, guest.index);
    }
}

/// <summary>One of the resort's own people.</summary>
public sealed class ManagerEntry(Data_Staff_Business staff) : Entry
{
    public override bool Known => staff.Hired;
    public override string Look => staff.Plain;
    public override string Wears => staff.Look;
    public override string Name => staff.Staff_Business_name;
    public override string About => staff.Staff_Business_content;
    public override string Page => "Staff_Business";
    public override Action? Closet => () => UIManager.Open<UI_Business_Closet>().GetClosetData(staff);

    protected override bool IsNew => Known && staff.Staff_Business_notice == 0;

    protected override void Note()
    {
        staff.Staff_Business_notice = 1;
        Json_Staff_Business.instance.Save();
    }
}

/// <summary>A masseur or a hairdresser who has worked here.</summary>
public sealed class StaffEntry(StaffKind kind, Data_Dictionary_Staff look) : Entry
{
    public override bool Known => look.Get == 1;
    public override string Look => kind.Figure(look.Type);
    public override string Name => look.Name;
    public override string About => look.Content;
    public override string Page => "Staff_" + kind.Name;

    protected override bool IsNew => Known && look.Notice == 0;

    protected override void Note()
    {
        look.Notice = 1;
        kind.Save();
    }
}
