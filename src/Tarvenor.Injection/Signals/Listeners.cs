namespace Tarvenor.Injection;

/// <summary>The listeners of one signal, without duplicates. During a dispatch a removed listener leaves a gap, which is closed afterwards.</summary>
struct Listeners<TListener> where TListener : Delegate
{
    (TListener? Call, bool Once)[]? _places;
    int _count, _running;
    bool _hasGaps;

    public void Add(TListener listener, bool once)
    {
        int at = IndexOf(listener);
        if (at >= 0)
        {
            _places![at].Once &= once;      // A listener added with both AddListener and AddOnce is permanent.
            return;
        }
        if (_places == null || _count == _places.Length) Array.Resize(ref _places, Math.Max(4, _count * 2));
        _places[_count++] = (listener, once);
    }

    public void Remove(TListener listener)
    {
        int at = IndexOf(listener);
        if (at < 0) return;
        Empty(at);
        CloseGaps();
    }

    public void Clear()
    {
        for (int i = 0; i < _count; i++) Empty(i);
        CloseGaps();
    }

    /// <summary>Begins a dispatch and returns the number of slots to visit. Listeners added meanwhile come after them.</summary>
    public int Begin()
    {
        _running++;
        return _count;
    }

    /// <summary>The listener in the slot, if any. A once-listener is removed before it is called.</summary>
    public TListener? Take(int at)
    {
        var (call, once) = _places![at];
        if (once && call != null) Empty(at);
        return call;
    }

    public void End()
    {
        _running--;
        CloseGaps();
    }

    readonly int IndexOf(TListener listener)
    {
        for (int i = 0; i < _count; i++)
            if (listener.Equals(_places![i].Call)) return i;
        return -1;
    }

    void Empty(int at)
    {
        _places![at] = default;
        _hasGaps = true;
    }

    void CloseGaps()
    {
        if (!_hasGaps || _running > 0) return;
        int kept = 0;
        for (int i = 0; i < _count; i++)
            if (_places![i].Call != null) _places[kept++] = _places[i];
        Array.Clear(_places!, kept, _count - kept);
        _count = kept;
        _hasGaps = false;
    }
}
