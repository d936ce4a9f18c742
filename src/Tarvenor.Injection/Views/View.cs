namespace Tarvenor.Injection;

/// A component whose injected members are filled when it wakes, before it is enabled. Heirs call the base of the hooks written here.
public abstract class View : Component
{
    Context? _context;
    internal Mediator? Mediator;

    /// False for a view that wants neither members nor a mediator.
    protected virtual bool RegistersItself => true;

    protected override void OnWake() => Register();

    // Whoever woke without calling the base, or before there was a context, joins at the next chance.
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
