using System.Reflection;

namespace Tarvenor.Injection;

/// <summary>The dependency container. It maps keys (exact type and optional name) to objects, which it creates on first request and injects.</summary>
public sealed class Binder
{
    readonly MainThread _thread = new();
    readonly Dictionary<object, Binding> _values = new(ReferenceEqualityComparer.Instance);
    readonly PostConstructs _constructs = new();
    readonly HashSet<int> _substituted = [];
    Binding?[] _bindings = new Binding?[1024];
    int _sharedCount;

    public Binder() => Value(this);

    /// <summary>Examines all classes of an assembly that have injected members. Meant for a worker thread at program start.</summary>
    public static void Warm(Assembly client)
    {
        foreach (var type in Plan.Classes(client)) Plan.Of(type);
    }

    /// <summary>Binds the key to a singleton.</summary>
    public void Single<T>() where T : class, new() => Single<T, T>();
    public void Single<TKey, T>() where TKey : class where T : class, TKey, new() => Bind<TKey>(typeof(T), static _ => new T(), true);
    public void Single<TKey>(Func<Binder, TKey> make) where TKey : class => Bind<TKey>(make.Method, make, true);

    /// <summary>Binds a double, such as an offline service. Call it before the features are mapped: their binding of the same key is then ignored.</summary>
    public void Substitute<TKey, T>() where TKey : class where T : class, TKey, new()
    {
        Single<TKey, T>();
        _substituted.Add(Keys.Of<TKey>(null));
    }

    /// <summary>Binds the key to a new instance for each injection and each `Get`.</summary>
    public void Each<T>() where T : class, new() => Each<T, T>();
    public void Each<TKey, T>() where TKey : class where T : class, TKey, new() => Bind<TKey>(typeof(T), static _ => new T(), false);
    public void Each<TKey>(Func<Binder, TKey> make) where TKey : class => Bind<TKey>(make.Method, make, false);

    /// <summary>Binds an existing object. It is injected once, on first request or by `Inject`, even if it is bound under several keys.</summary>
    public void Value<TKey>(TKey value, string? name = null) where TKey : class
    {
        if (!_values.TryGetValue(value, out var binding))
            _values[value] = binding = new Binding { Source = value, IsShared = true, Instance = value, IsFilled = value is Binder };
        Put(Keys.Of<TKey>(name), binding);
    }

    public T Get<T>(string? name = null) where T : class
    {
        _thread.Check(this);
        int request = _constructs.Begin();
        object found;
        try { found = Resolve(Keys.Of<T>(name), null); }
        finally { _constructs.Filled(); }
        _constructs.Run(request);
        return (T)found;
    }

    /// <summary>Whether the key is bound.</summary>
    public bool Has<T>(string? name = null) => Find(Keys.Of<T>(name)) != null;

    /// <summary>Injects an object that the binder did not create.</summary>
    public void Inject(object madeByHand)
    {
        _thread.Check(this);
        int request = _constructs.Begin();
        try
        {
            if (!_values.TryGetValue(madeByHand, out var value)) Fill(madeByHand, Plan.Of(madeByHand.GetType()));
            else if (!value.IsFilled) MakeShared(value);
        }
        finally { _constructs.Filled(); }
        _constructs.Run(request);
    }

    /// <summary>Injects only the given members.</summary>
    internal void Inject(object target, Slot[] slots)
    {
        _thread.Check(this);
        int request = _constructs.Begin();
        try { Fill(target, slots); }
        finally { _constructs.Filled(); }
        _constructs.Run(request);
    }

    internal bool CanFill(int key) => Find(key) != null;

    void Bind<TKey>(object source, Func<Binder, object> make, bool shared) =>
        Put(Keys.Of<TKey>(null), new Binding { Source = source, Make = make, IsShared = shared });

    void Put(int key, Binding binding)
    {
        _thread.Check(this);
        if (key >= _bindings.Length) Array.Resize(ref _bindings, Math.Max(key + 1, _bindings.Length * 2));
        ref var place = ref _bindings[key];
        if (place == null) place = binding;
        else if (!place.IsSame(binding) && !_substituted.Contains(key))
            throw new InvalidOperationException($"{Keys.Text(key)} is bound to {place.Source} already, not to {binding.Source}");
    }

    Binding? Find(int key)
    {
        if (key < _bindings.Length && _bindings[key] is { } binding) return binding;
        var (type, name) = Keys.At(key);
        if (name != null || type.IsAbstract || !type.IsSubclassOf(typeof(SignalBase))) return null;
        // Signals need no binding: the first request creates the singleton.
        Put(key, new Binding { Source = type, Make = _ => Activator.CreateInstance(type)!, IsShared = true });
        return _bindings[key];
    }

    object Resolve(int key, object? asker)
    {
        var binding = Find(key) ?? throw new InvalidOperationException(
            asker == null ? $"Nothing is bound to {Keys.Text(key)}" : $"Nothing is bound to {Keys.Text(key)}, which {asker.GetType()} wants");
        if (!binding.IsShared) return MakeNew(binding);
        if (!binding.IsFilled) return MakeShared(binding);
        _constructs.Need(binding.Instance!);
        return binding.Instance!;
    }

    /// <summary>The object is stored before it is filled, so that two objects can hold each other.</summary>
    object MakeShared(Binding binding)
    {
        if (binding.IsBeingMade) throw Circle(binding);
        binding.IsBeingMade = true;
        try { binding.Instance ??= binding.Make!(this); }
        finally { binding.IsBeingMade = false; }

        _sharedCount++;
        binding.IsFilled = true;
        try { Fill(binding.Instance, Plan.Of(binding.Instance.GetType())); }
        catch
        {
            // The next request then fails in the same way instead of getting a half-injected object.
            binding.IsFilled = false;
            if (binding.Make != null) binding.Instance = null;
            throw;
        }
        return binding.Instance;
    }

    object MakeNew(Binding binding)
    {
        var (wasBeingMade, sharedBefore) = (binding.IsBeingMade, binding.SharedBefore);
        if (wasBeingMade && sharedBefore == _sharedCount) throw Circle(binding);
        (binding.IsBeingMade, binding.SharedBefore) = (true, _sharedCount);
        try
        {
            object made = binding.Make!(this);
            Fill(made, Plan.Of(made.GetType()));
            return made;
        }
        finally { (binding.IsBeingMade, binding.SharedBefore) = (wasBeingMade, sharedBefore); }
    }

    static InvalidOperationException Circle(Binding binding) => new($"{binding.Source} needs itself to be made");

    void Fill(object target, Slot[] slots)
    {
        foreach (var slot in slots) slot.Set(target, Resolve(slot.Key, target));
        if (target is IPostConstruct construct) _constructs.Add(construct);
    }
}
