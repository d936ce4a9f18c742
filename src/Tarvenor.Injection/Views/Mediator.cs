namespace Tarvenor.Injection;

/// Stands beside a view on the same object and connects it with the rest, so that the view need not know it.
public abstract class Mediator : Component
{
    bool _isRegistered;
    internal bool HasView;

    /// All members are there, among them the view.
    public virtual void OnRegister() { }

    /// The view or the mediator goes. Runs once, and only after `OnRegister`.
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
