/*
 * Adds no state to its Manager base, and calling its one method does nothing.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

public sealed class Data_Counter : Manager<Data_Counter>
{
    public void Check_Offline_Apple() { }
}
