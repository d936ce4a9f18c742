namespace Tarvenor.Injection;

/// <summary>A component on a view's object that connects the view to signals and models, so that the view need not know them.</summary>
public abstract class Mediator : Component
{
    bool _isRegistered;
    internal bool HasView;

    /// <summary>Called once all members, including the view, are injected.</summary>
    public virtual void OnRegister() { }

    /// <summary>Called once when the view or the mediator is destroyed, and only after `OnRegister`.</summary>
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
