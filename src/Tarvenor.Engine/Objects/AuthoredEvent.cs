namespace Tarvenor.Engine;

/// A call that a builder binds: an operation of a component, known when the scene is built. A copy of the scene calls the copy's component.
public sealed class AuthoredEvent
{
    sealed class Binding
    {
        public required Component Target;
        public required Action<Component> Call;
    }

    readonly List<Binding> _bindings = [];

    /// The call must not hold anything but constants: only the target is turned to the copy.
    public void Bind<T>(T target, Action<T> call) where T : Component => _bindings.Add(new() { Target = target, Call = c => call((T)c) });

    public void Invoke()
    {
        for (int i = 0; i < _bindings.Count; i++)
            if (_bindings[i].Target.Exists()) _bindings[i].Call(_bindings[i].Target);
    }
}
