namespace Mewbay.Engine;

/// <summary>A call that comes later. It runs although its owner is switched off, but not when it is destroyed.</summary>
sealed class DelayedCall(Node owner, Action action, double at)
{
    bool cancelled;

    public bool Is(Node node, Action call) => owner == node && action == call;

    public void Cancel() => cancelled = true;

    public bool Pass()
    {
        if (cancelled || owner.Destroyed)
            return false;
        if (owner.World.Time < at - 1e-9)
            return true;
        owner.Try(action);
        return false;
    }
}
