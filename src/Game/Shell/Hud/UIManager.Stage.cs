using Mewbay.Engine;

namespace Mewbay.Game;

// Something needs the player's whole hand: the buttons make room for it.
public sealed partial class UIManager
{
    public T Lend<T>(T stage)
        where T : Node
    {
        Deaf = true;
        this.FadeTo(0, .2f);
        return Parent!.Add(stage);
    }

    public void TakeBack(Node stage)
    {
        stage.Destroy();
        Deaf = false;
        this.FadeTo(1, .2f);
    }
}
