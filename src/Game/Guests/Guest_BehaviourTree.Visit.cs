using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

// The visit: in, to a place or into the line, and out.
public sealed partial class Guest_BehaviourTree
{
    IEnumerator Arrive()
    {
        yield return Walk(Ways.Inside);
        // A lot says which room he would like best.
        if (!Check_Empty_Place(World.Chance.Range(0, 3)))
            Wait_InLine();
    }

    /// <summary>Goes where there is a place for him: into the room that he likes best, or else into another; false when there is none.</summary>
    bool Check_Empty_Place(int best)
    {
        Func<bool>[] rooms = [() => Enter(MassageManager.instance.Service), () => Enter(HairManager.instance.Service), Enter_Waterpark];
        if (!rooms[best]() && !Array.Exists(rooms, enter => enter()))
            return false;
        Solid = false;
        ComeIn();
        return true;
    }

    public bool FindPlace() => Check_Empty_Place(0);

    bool Enter(ServiceRoom room)
    {
        if (room.FreeFor(data_Guest) is not { } free)
            return false;
        Take(free);
        return true;
    }

    void Take(ServicePlace place)
    {
        Target = place;
        place.Take(this);
        GS = Guest_State.Coming;
        Begin(GoTo(place));
    }

    void Wait_InLine()
    {
        (GS, Solid) = (Guest_State.Waiting, true);
        WaitingManager.instance.Enter_Waiting(this);
    }

    /// <summary>Somebody pats him while he waits.</summary>
    void Purr()
    {
        Sfx.Touch.Play();
        this.Punch(-.1f, .35f);
        Effects.Rise(this, "fx/heart", 1);
    }

    /// <summary>In the line there is something to see: he jumps for joy.</summary>
    public void Adore()
    {
        Clip = "Cheer";
        Effects.Rise(this, "fx/heart", 2);
        After(1.1, () => Clip = GS == Guest_State.Waiting && Clip == "Cheer" ? "Idle" : Clip);
    }

    IEnumerator GoTo(ServicePlace place)
    {
        yield return Enter(place.Service.Room);
        yield return Walk(Ways.To(Position, place));
        if (ItemManager.instance.Check_Trash())
            GetRand_Report_TrashCancle();
        light.On = false;
        yield return Wait.Seconds(.15);
        Sfx.Prepare_Guest.Play(Here);
        promoted.On = false;
        MoveInto(place.Seat);
        (Clip, Mirrored, Anchor) = ("Cheer", false, default);
        yield return this.JumpTo(default, 60, 1, .3f);
        Clip = place.Waits;
        if (place is Data_MassageTable)
            Effects.Cloud(this);
        yield return Wait.Seconds(.35);
        Prepare();
    }

    /// <summary>He can be tapped, and shows what he would like.</summary>
    void Prepare()
    {
        GS = Guest_State.Prepared;
        Solid = true;
        Target!.Select_Behaviour(data_Guest);
    }

    /// <summary>The time is up.</summary>
    public void Complete()
    {
        Target!.Pay();
        if (Target is Data_Hair_Chair)
        {
            GetReport_HeadDone();
            GetRand_Report_CutService();
        }
        GetRand_Report_CompleteService();
        Leave(tired: 1);
        Begin(Out(angry: false));
    }

    /// <summary>The service was cancelled.</summary>
    public void Cancled()
    {
        Leave(tired: 0);
        Begin(Out(angry: true));
    }

    /// <summary>Gives back who served him. The place frees itself.</summary>
    void Leave(double tired)
    {
        GS = Guest_State.None;
        Solid = false;
        Target!.Service.Waiting.Remove(this);
        if (Target.InCharge_Staff is { } staff)
        {
            Change_Staff_Work(staff, 0, tired);
            if (tired > 0)
                StaffRest.AfterWork(staff);
        }
    }

    IEnumerator Out(bool angry)
    {
        var place = Target!;
        if (!angry && place.Thanks != "")
        {
            Clip = place.Thanks;
            Effects.Rise(this, "fx/glint", 4);
            yield return Wait.Seconds(2);
        }
        yield return Wait.Seconds(.3);
        Target = null;
        MoveInto(Here.Floor);
        Clip = angry ? "Angry" : "Cheer";
        yield return this.JumpTo(Ways.Beside(place), 70, 1, .35f);
        this.angry.On = angry;
        if (angry)
        {
            Sfx.Event_Chrismas_Fail.Play(Here);
            Effects.Rise(this, "fx/puff", 3).Tint = Rgba.Hex("#A99AB8");
        }
        else
            Effects.Rise(this, "fx/heart", 4);
        if (angry && !ItemManager.instance.Check_Trash())
        {
            GetReport_GuestAngry();
            GetRand_Report_CancleService();
        }
        yield return Wait.Seconds(angry ? 1 : .7);
        promoted.On = promote_type != 0;
        if (!angry && Data_Hair_SaleStand.Stands && World.Chance.OneIn(3))
            yield return Enter_Salestand();
        yield return Enter(MassageManager.instance.Room);
        yield return Walk(Ways.Out);
        yield return this.FadeTo(0, .4f);
        Exit_Guest();
    }

    public void Exit_Guest() => On = false;
}
