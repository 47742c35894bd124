/*
 * Checks the massage service from the request to the payment: the order of the queue, tired and
 * returning masseurs, failed wishes, pay, and the card that introduces a new guest. Most tests
 * begin with Lying, which furnishes tables and staff and plays until the guests are prepared;
 * Serve then asks for a massage and clears whatever screen that opened. The world moves only
 * through Play and Tick, so a check straight after a call shows what that call did by itself. Line
 * reads the queue of those who have asked but aren't being served.
 */
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class ServiceTests
{
    readonly Resort resort = new Resort().Open(bare: true);

    static List<Guest_BehaviourTree> Line => MassageManager.instance.Service.Waiting;

    /// <summary>So many guests on so many tables; nobody has asked for anything yet.</summary>
    Guest_BehaviourTree[] Lying(int guests, int masseurs)
    {
        Served.Furnish(guests, masseurs);
        var tables = MassageManager.instance.List_Massage.Take(guests).ToArray();
        for (int i = 0; i < guests; i++)
            GameManager.instance.Spawn_Guest(0);
        // Stops as soon as all tables are ready, or after 300 steps of .1.
        for (int i = 0; i < 300 && !tables.All(t => t.Guest is { Prepared: true }); i++)
            resort.World.Play(.1);
        // News may have come while they lay down.
        resort.World.Screens.HideAll();
        // In the order of the tables, not of arrival: guests[0] lies on the first table.
        return [.. tables.Select(t => t.Guest!)];
    }

    void Serve(Guest_BehaviourTree guest)
    {
        // Serving a new guest can open his card, which is why the screens are hidden afterwards.
        guest.ReceiveService();
        resort.World.Screens.HideAll();
    }

    [Fact]
    public void Who_asks_first_is_served_first()
    {
        var guests = Lying(3, masseurs: 1);
        foreach (var guest in guests)
            Serve(guest);
        Assert.Equal([Guest_State.Served, Guest_State.Reserved, Guest_State.Reserved], guests.Select(g => g.GS));
        // Asking again while reserved brings only the toast. The queue lengths checked below, 1
        // and then 0, show that it adds no second entry.
        guests[1].ReceiveService();
        Assert.Equal(Texts.Get("Popup_NotEnoughStaff_Title"), resort.Toast);
        for (int next = 1; next < 3; next++)
        {
            for (int i = 0; i < 1200 && guests[next].GS != Guest_State.Served; i++)
                resort.World.Play(.1);
            Assert.Equal(Guest_State.Served, guests[next].GS);
            Assert.Equal(2 - next, Line.Count);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_is_woken_or_freshened_serves_those_who_wait(bool woken)
    {
        var guests = Lying(2, masseurs: 2);
        Served.Cushions(1);
        var masseur = Json_Staff_Massage.instance.Rows[1];
        // Either way only the other masseur is free. The one to be woken is slightly tired and
        // gets sent to the cushion; the one to be freshened has tired equal to hp and is
        // exhausted.
        masseur.tired = woken ? 1 : masseur.hp;
        if (woken)
            RestManager.instance.Rest(masseur.Kind.Position, masseur.inven);
        foreach (var guest in guests)
            Serve(guest);
        resort.World.Play(.2);
        // One guest has to be left waiting here, or the return of the second masseur would prove
        // nothing.
        Assert.Equal([Guest_State.Served, Guest_State.Reserved], guests.Select(g => g.GS));
        if (woken)
            RestManager.instance.CushionOf(masseur)!.Rest_Cancle();
        else
            Json_Staff_Massage.instance.Clear_Tired_Staff((Data_Staff_Massage)masseur);
        resort.World.Play(.2);
        Assert.Equal(Guest_State.Served, guests[1].GS);
    }

    [Fact]
    public void Who_has_asked_keeps_his_turn_when_one_of_the_masseurs_drops()
    {
        var guests = Lying(3, masseurs: 2);
        foreach (var guest in guests)
            Serve(guest);
        var masseur = guests[0].Target!.InCharge_Staff!;
        // One short of his limit, so the massage he is giving now is the one that exhausts him.
        masseur.tired = masseur.hp - 1;
        // Keeps asking for a guest who is already being served, until his massage ends.
        while (guests[0].GS == Guest_State.Served)
        {
            Serve(guests[0]);
            resort.World.Play(.1);
        }
        resort.World.Play(.2);
        Assert.True(masseur.Exhausted);
        // The second guest keeps the other masseur, and the third goes on waiting because the
        // exhausted one can't take him.
        Assert.Equal([Guest_State.Served, Guest_State.Reserved], guests.Skip(1).Select(g => g.GS));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(100, 2)]
    public void Generous_guests_pay_twice(int inHundred, int times)
    {
        var guest = Lying(1, masseurs: 1)[0];
        // 0 and 100 in a hundred take chance out of it, so the number of apple drops is certain:
        // one or two.
        guest.data_Guest.Guest_Add_Money = inHundred;
        guest.Target!.Pay();
        Assert.Equal(times, guest.Here.Drops.Children.OfType<DropItem>().Count(drop => drop.Drop.Kind == Money.Apple));
    }

    [Fact]
    public void A_wish_that_nobody_can_fulfil_ends_the_visit_and_frees_the_table()
    {
        var guest = Lying(1, masseurs: 1)[0];
        var table = (Data_MassageTable)guest.Target!;
        // The table's wish is an index into the skill rows; taking that skill away makes the wish
        // impossible although a masseur is free.
        Json_Skill_Massage.instance.Rows[table.Behaviour_Skill_Id].Skill_massage_get = 0;
        // The resort's own staff don't leave him lying there either.
        Assert.Same(guest, Pooling_Guest.instance.Get_Guest());
        Serve(guest);
        // Checked without playing on: the request itself ends the visit and counts the failure.
        Assert.Equal((Guest_State.None, 1), (guest.GS, ReportManager.instance.Massage_Failed_Count));
        Assert.NotSame(guest, table.Guest);
        var masseur = Json_Staff_Massage.instance.Rows[0];
        // The failed wish must neither occupy nor tire the masseur.
        Assert.Equal((0, 0), (masseur.work, masseur.tired));
    }

    /// <summary>The counter's staff come back to him at once when there is nobody, and after ten seconds when all are busy.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void The_resorts_own_staff_leave_a_guest_alone_while_all_are_busy(int masseurs, bool pause)
    {
        var guests = Lying(2, masseurs);
        guests[0].ReceiveService_Auto();
        guests[1].ReceiveService_Auto();
        // With no masseur the second guest gets no pause. With one, the first guest takes him, the
        // second finds all busy, and auto_Delay is set.
        Assert.Equal(pause, guests[1].auto_Delay);
        // Just longer than the ten seconds of the pause.
        resort.World.Play(11);
        Assert.False(guests[1].auto_Delay);
    }

    [Fact]
    public void A_massage_tires_the_masseur_teaches_the_skill_and_leaves_apples_and_catnip()
    {
        var guest = Lying(1, masseurs: 1)[0];
        var skill = Json_Skill_Massage.instance.Rows[((Data_MassageTable)guest.Target!).Behaviour_Skill_Id];
        int practice = skill.Skill_massage_exp;
        Serve(guest);
        // Read while the massage is running, as the masseur is checked after it has ended.
        var masseur = guest.Target!.InCharge_Staff!;
        for (int i = 0; i < 1200 && guest.GS == Guest_State.Served; i++)
            resort.World.Play(.1);
        Assert.Equal((0, 1, practice + 1), (masseur.work, masseur.tired, skill.Skill_massage_exp));
        var drops = MassageManager.instance.Room.Drops.Children.OfType<DropItem>().Select(d => d.Drop.Kind).ToArray();
        Assert.Contains(Money.Apple, drops);
        Assert.Contains(Money.Catnip, drops);
    }

    [Theory]
    [InlineData(1001, 0, 0, 1001, 0)]
    [InlineData(1001, 3, 0, 500, 2)]
    [InlineData(1000, 2, 1, 2000, 1)]
    [InlineData(1000, 3, 1, 1000, 2)]
    public void Boosts_double_and_trash_halves_what_a_guest_pays(int amount, int trash, int boost, int paid, int look)
    {
        // Three pieces of trash halve the pay and two don't yet: 1001 becomes 500, rounded down.
        // Boost and trash cancel out, so 1000 stays 1000, but the look is still 2 as for trash
        // alone.
        Json_UserData.instance.UserData.UserData_Trash_Count = trash;
        if (boost == 1)
            GameManager.instance.Active_Boostmode();
        Assert.Equal((paid, look), Pays.Multiplied(amount));
    }

    [Fact]
    public void A_new_guest_is_introduced_when_he_is_served_and_no_stray_tap_sends_him_away()
    {
        var guest = Lying(1, masseurs: 1)[0];
        // Set only once he lies there, so that the request for service is what introduces him.
        guest.data_Guest.Guest_Get = 0;
        void Stray()
        {
            resort.World.Input.Tap(new(540, 1700));
            resort.World.Tick();
        }
        Stray();
        guest.ReceiveService();
        resort.World.Tick();
        var card = Assert.Single(resort.World.Screens.Visible);
        // A tap right after the card has appeared must not close it; the same tap does so after
        // 1.5.
        Stray();
        Assert.True(card.Visible);
        resort.World.Play(1.5);
        Stray();
        Assert.False(card.Visible);
    }

    /// <summary>The lot decides only between those who are missing.</summary>
    [Fact]
    public void Nobody_meets_himself_while_others_could_come()
    {
        foreach (var (place, row) in Json_Guest.instance.Rows.Index())
            row.Guest_Open = place < 6 ? 1 : 0;
        for (int i = 0; i < 12; i++)
            Pooling_Guest.instance.GetPooled_Guest().Invite_Guest(0);
        var here = Pooling_Guest.instance.List_Guest.Where(g => g.On).CountBy(g => g.data_Guest.index).Select(g => g.Value).ToList();
        // Twelve invitations among six kinds make about two of each. Guests who were already there
        // count too, so the numbers may differ by one.
        Assert.Equal((6, true), (here.Count, here.Max() - here.Min() <= 1));
    }

    [Fact]
    public void No_bubble_lies_over_what_a_guest_has_left()
    {
        var guest = Lying(1, masseurs: 1)[0];
        foreach (var row in Json_Guest.instance.Rows)
            row.Guest_Get = 0;
        var table = guest.Target!;
        // The drop carries the table's id, which ties it to this table; the bubble has to wait
        // until it is collected.
        ItemManager.instance.Drop(MassageManager.instance.Room, new(Money.Apple, 5, table.id), default, table.Position);
        resort.World.Play(15);
        Assert.False(table.Service.isSpeech);
        ItemManager.instance.GetAll(Money.Apple);
        resort.World.Play(2);
        Assert.True(table.Service.isSpeech);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_new_guest_is_introduced_in_the_inbox_during_a_story_and_while_a_fish_pulls(bool story)
    {
        var guest = Lying(1, masseurs: 1)[0];
        var row = guest.data_Guest;
        row.Guest_Get = 0;
        (GameManager.instance.isStory, FishingManager.instance.isFishing) = (story, !story);
        guest.ReceiveService();
        Assert.Equal((1, 0), (row.Guest_Get, row.Guest_Notice));
        // The message must be the first row, with the guest's index as its MessageBox_Id.
        Assert.Equal((Data_MessageBox.Guest, row.index), (Json_MessageBox.instance.Rows[0].index, Json_MessageBox.instance.Rows[0].MessageBox_Id));
        Assert.Empty(resort.World.Screens.Visible);
    }
}
