using Mewbay.Engine;

namespace Mewbay.Game;

public sealed class ItemManager : Manager<ItemManager>
{
    public void Initialize_Trash() { }
}
