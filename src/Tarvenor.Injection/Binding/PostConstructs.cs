namespace Tarvenor.Injection;

/// <summary>The injected objects whose `PostConstruct` is still due, dependencies first.
/// An outermost request injects everything that it creates and then makes the calls. A `PostConstruct` may request more objects:
/// such a nested request calls the objects that it created, and of the outer request's only those that it depends on.</summary>
sealed class PostConstructs
{
    readonly List<IPostConstruct?> _waiting = [];
    int _filling, _running, _needed = -1;

    /// <summary>Begins a request and returns the index of its first object.</summary>
    public int Begin()
    {
        if (_filling++ == 0) _needed = -1;
        return _running == 0 ? 0 : _waiting.Count;
    }

    public void Filled() => _filling--;

    public void Add(IPostConstruct construct) => _waiting.Add(construct);

    /// <summary>An inner request uses an object that an outer one made.</summary>
    public void Need(object shared)
    {
        if (_running > 0 && shared is IPostConstruct construct) _needed = Math.Max(_needed, _waiting.LastIndexOf(construct));
    }

    public void Run(int first)
    {
        if (_filling > 0 || _waiting.Count == 0) return;
        int needed = _needed;
        _running++;
        try
        {
            for (int i = 0; i <= needed; i++) Call(i);
            for (int i = first; i < _waiting.Count; i++) Call(i);
            _waiting.RemoveRange(first, _waiting.Count - first);
        }
        finally { _running--; }
    }

    void Call(int i)
    {
        var construct = _waiting[i];
        _waiting[i] = null;
        construct?.PostConstruct();
    }
}
