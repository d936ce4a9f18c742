namespace Tarvenor.Engine;

/// <summary>The components with a callback per frame, sorted by their order attribute and then by activation. Changes take effect in the next run.</summary>
sealed class FrameList(Hook hook)
{
    record struct Entry(int Order, int Turn, Component Component);

    static readonly Comparison<Entry> s_order = (a, b) => a.Order != b.Order ? a.Order.CompareTo(b.Order) : a.Turn.CompareTo(b.Turn);

    readonly List<Entry> _entries = [];
    bool _unsorted, _gaps;

    public void Add(Component component, int order)
    {
        _entries.Add(new(order, component.Turn, component));
        _unsorted = true;
    }

    public void Leave() => _gaps = true;

    public void Run()
    {
        if (_gaps) _entries.RemoveAll(static e => e.Component.Turn != e.Turn);
        if (_unsorted) _entries.Sort(s_order);
        _gaps = _unsorted = false;
        for (int i = 0, count = _entries.Count; i < count; i++)
        {
            var entry = _entries[i];
            if (entry.Component.Turn == entry.Turn) entry.Component.Run(hook);
        }
    }

    public void Clear() => _entries.Clear();
}
