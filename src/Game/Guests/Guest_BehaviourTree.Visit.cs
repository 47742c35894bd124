using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

// The visit: in, to a place or into the line, onto the table, and out.
public sealed partial class Guest_BehaviourTree
{
    static MassageManager Massages => MassageManager.instance;

    IEnumerator Arrive()
    {
        yield return Walk(Ways.Inside);
        if (!Check_Empty_Place())
            Wait_InLine();
    }

    /// Takes the first free place that he may use; false when there is none.
    public bool Check_Empty_Place()
    {
        if (!Check_Empty_Massage())
            return false;
        Begin(ToTable(TakeTable()));
        return true;
    }

    bool Check_Empty_Massage() => data_Guest.Guest_Massage_Enter == 0 && Massages.List_Massage.Any(t => t.isEmpty);

    Data_MassageTable TakeTable()
    {
        Target_Table = Massages.List_Massage.First(t => t.isEmpty);
        Target_Table.Take(this);
        GS = Guest_State.Massage_Waiting;
        return Target_Table;
    }

    void Wait_InLine()
    {
        GS = Guest_State.Waiting;
        WaitingManager.instance.Enter_Waiting(this);
    }

    /// His place in the line; he walks there and looks around.
    public void Stand(Vector2 place)
    {
        if (place != standing)
            Begin(StandAt(standing = place));
    }

    Vector2 standing;

    IEnumerator StandAt(Vector2 place)
    {
        yield return Walk(Ways.Around(Position, place));
        // In two files they turn towards each other, so that no tail hangs over a table.
        (Clip, Mirrored) = ("Idle", place.X > World.Design.X / 2);
    }

    IEnumerator ToTable(Data_MassageTable table)
    {
        yield return Walk(Ways.ToTable(Position, table));
        if (ItemManager.instance.Check_Trash())
            GetRand_Report_TrashCancle();
        yield return Wait.Seconds(.15);
        Sfx.Prepare_Guest.Play();
        promoted.On = false;
        MoveInto(table.Bed);
        (Clip, Mirrored, Anchor) = ("Cheer", false, default);
        yield return this.JumpTo(default, 60, 1, .3f);
        Clip = "Lie";
        yield return Wait.Seconds(.35);
        Prepare();
    }

    /// He can be tapped, and shows what he would like.
    void Prepare()
    {
        GS = Guest_State.Massage_Prepared;
        Solid = true;
        Target_Table!.Select_Behaviour(data_Guest);
    }

    /// The time is up.
    public void Complete_Massage()
    {
        GS = Guest_State.None;
        Solid = false;
        Pay(Target_Table!);
        var masseur = InCharge_Staff_Massage!;
        Leave(tired: 1);
        StaffRest.AfterWork(masseur);
        Begin(Out(angry: false));
    }

    /// The service was cancelled.
    public void Cancled()
    {
        Massages.List_Massage_Waiting.Remove(this);
        GS = Guest_State.None;
        Solid = false;
        Leave(tired: 0);
        Begin(Out(angry: true));
    }

    /// Gives back the masseur, and makes room for whoever waits for one. The table frees itself.
    void Leave(double tired)
    {
        if (InCharge_Staff_Massage is { } staff)
            Change_Staff_Work(staff, 0, tired);
        InCharge_Staff_Massage = null;
        Massages.Check_Massage_Reservation();
    }

    IEnumerator Out(bool angry)
    {
        yield return Wait.Seconds(.3);
        var table = Target_Table!;
        Target_Table = null;
        MoveInto(Massages.Room.Floor);
        Clip = angry ? "Angry" : "Cheer";
        yield return this.JumpTo(Ways.Beside(table), 70, 1, .35f);
        this.angry.On = angry;
        if (angry)
            Effects.Rise(this, "fx/puff", 3).Tint = Rgba.Hex("#A99AB8");
        else
            Effects.Rise(this, "fx/heart", 4);
        if (angry && !ItemManager.instance.Check_Trash())
        {
            GetReport_GuestAngry();
            GetRand_Report_CancleService();
        }
        yield return Wait.Seconds(angry ? 1 : .7);
        promoted.On = promote_type != 0;
        if (!angry && Data_Hair_SaleStand.Stands && World.Chance.Range(0, 3) == 0)
            yield return Enter_Salestand();
        else
            yield return Walk(Ways.Out);
        yield return this.FadeTo(0, .4f);
        Exit_Guest();
    }

    public void Exit_Guest() => On = false;
}
