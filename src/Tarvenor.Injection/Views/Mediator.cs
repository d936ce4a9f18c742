namespace Tarvenor.Injection;

/// A component on a view's object that connects the view to signals and models, so that the view need not know them.
public abstract class Mediator : Component
{
    bool _isRegistered;
    internal bool HasView;

    /// Called once all members, including the view, are injected.
    public virtual void OnRegister() { }

    /// Called once when the view or the mediator is destroyed, and only after `OnRegister`.
    public virtual void OnRemove() { }

    protected override void OnDestroyed() => Remove();

    internal void Register()
    {
        _isRegistered = true;
        OnRegister();
    }

    internal void Remove()
    {
        if (!_isRegistered) return;
        _isRegistered = false;
        OnRemove();
    }
}
