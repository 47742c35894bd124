using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

public enum Drop_Kind
{
    Apple,
    Catnip,
    Crystal,
    Honor,
    Wool,
    Shell,
    Starfish,
}

/// Something that a guest leaves for the player. `Group` tells at which table; `Look` is the apple's colour.
public readonly record struct Drop(Drop_Kind Kind, int Value, int Group, int Look = 0);

/// What lies on the floors: money to be picked up, and trash.
public sealed class ItemManager : Manager<ItemManager>
{
    public void Initialize_Trash() { }

    public bool Check_Trash() => Json_UserData.instance.UserData.UserData_Trash_Count > 2;

    public void Drop(Room room, Drop drop, Vector2 from, Vector2 to)
    {
        var item = new Button { Size = new(70), Order = to.Y };
        item.Add(new Sprite("icon/" + drop.Kind.ToString().ToLowerInvariant(), 62));
        item.Tap = () =>
        {
            item.Destroy();
            if (drop.Kind == Drop_Kind.Apple)
                ResourcesManager.instance.Update_Apple("+", drop.Value, 1);
            else if (drop.Kind == Drop_Kind.Catnip)
                ResourcesManager.instance.Update_Catnip("+", drop.Value);
            else
                ResourcesManager.instance.Update_Crystal("+", drop.Value);
        };
        room.Drops.Add(item).At(from.X, from.Y);
        item.JumpTo(to, 90, 1, .6f).Then(() => item.JumpTo(to + new Vector2(12, 8), 30, 1, .3f));
    }
}
