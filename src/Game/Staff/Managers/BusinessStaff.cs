using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>One of the resort's own people, as he is seen in the rooms from the day on which he is hired.</summary>
public abstract class BusinessStaff(Role role, RoomPlan home, Vector2 place) : Walker
{
    /// <summary>Where he is when he has nothing to do.</summary>
    protected Vector2 Place => place;

    protected Data_Staff_Business Data => Table[role];

    static Json_Staff_Business Table => Json_Staff_Business.instance;

    /// <summary>Until he has worked enough.</summary>
    public readonly SavedTimer Busy = new(() => ref Table[role].Staff_Business_work_time, Table.Save) { OnlyInPlay = true };

    /// <summary>Until he has rested enough.</summary>
    public readonly SavedTimer Nap = new(() => ref Table[role].Staff_Business_rest_time, Table.Save);

    protected static Room In(RoomPlan room) => ScreenControl.instance[room.Number];

    /// <summary>One of the places in these rooms where guests are served: building sites only before the first one stands.</summary>
    protected ServicePlace AnyPlace(params Room[] rooms)
    {
        var places = rooms.SelectMany(room => room.Service?.Places ?? []).ToList();
        return World.Chance.Pick(places.FindAll(place => place.isEnable) is { Count: > 0 } standing ? standing : places);
    }

    public void Pass()
    {
        if (!Data.Hired)
            return;
        if (Parent == null)
        {
            Appear(In(home), place);
            Begin(Day());
        }
        Look = Data.Look;
        Live();
    }

    /// <summary>What he does all day, one thing after the other.</summary>
    protected virtual IEnumerator Day()
    {
        yield break;
    }

    /// <summary>Called in every tick.</summary>
    protected virtual void Live() { }

    protected IEnumerator GoTo(Room room, Vector2 place)
    {
        yield return Enter(room);
        yield return Walk(Ways.Around(Position, Ways.Aisled(Position, place, Here.Plan)));
    }
}
