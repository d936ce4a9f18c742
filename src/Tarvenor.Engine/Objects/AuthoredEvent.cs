namespace Tarvenor.Engine;

/// <summary>A callback to a component that a builder binds. In a clone of the scene, it calls the cloned component.</summary>
public sealed class AuthoredEvent
{
    sealed class Binding
    {
        public required Component Target;
        public required Action<Component> Call;
    }

    readonly List<Binding> _bindings = [];

    /// <summary>The action must not capture anything except constants, because only the target is replaced in clones.</summary>
    public void Bind<T>(T target, Action<T> call) where T : Component => _bindings.Add(new() { Target = target, Call = c => call((T)c) });

    public void Invoke()
    {
        for (int i = 0; i < _bindings.Count; i++)
            if (_bindings[i].Target.Exists()) _bindings[i].Call(_bindings[i].Target);
    }
}
