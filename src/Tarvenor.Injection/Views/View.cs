namespace Tarvenor.Injection;

/// <summary>A component that is injected when it wakes, before it is enabled. Subclasses that override the hooks used here must call the base.</summary>
public abstract class View : Component
{
    Context? _context;
    internal Mediator? Mediator;

    /// <summary>False for a view that gets neither injection nor a mediator.</summary>
    protected virtual bool RegistersItself => true;

    protected override void OnWake() => Register();

    // Registers a view that woke without calling the base, or before there was a context.
    protected override void OnEnabled() => Register();
    protected override void OnFirstFrame() => Register();

    protected override void OnDestroyed() => _context?.Remove(this);

    void Register()
    {
        if (_context != null || !RegistersItself || Context.Root is not { } root) return;
        _context = root;
        root.Take(this);
    }
}
