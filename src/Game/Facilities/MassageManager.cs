/*
 * Declares a manager whose only method has an empty body.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

public sealed class MassageManager : Manager<MassageManager>
{
    public void Initialize_MassageRoom() { }
}
