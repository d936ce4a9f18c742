namespace Tarvenor.Injection;

/// The filled objects whose `PostConstruct` is still to come, what an object needs before the object.
/// A request from outside first fills everything that it makes and then calls it. A `PostConstruct` may ask for more:
/// such an inner request calls what it made itself, and of the outer one only what it needs.
sealed class PostConstructs
{
    readonly List<IPostConstruct?> _waiting = [];
    int _filling, _running, _needed = -1;

    /// Begins a request and tells where its objects will stand.
    public int Begin()
    {
        if (_filling++ == 0) _needed = -1;
        return _running == 0 ? 0 : _waiting.Count;
    }

    public void Filled() => _filling--;

    public void Add(IPostConstruct construct) => _waiting.Add(construct);

    /// An inner request uses an object that an outer one made.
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
