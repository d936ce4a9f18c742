using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>The ranges of vertices that have changed since the last upload to the GPU.</summary>
sealed class TouchedRanges
{
    /// <summary>If there are more ranges, they are merged into one.</summary>
    const int MOST = 256;
    /// <summary>Ranges with a smaller distance are merged.</summary>
    const int NEAR = 64;

    readonly List<(int Start, int End)> _ranges = [];

    /// <summary>`End` is exclusive. Adjacent ranges are merged, and the order is that of writing.</summary>
    public ReadOnlySpan<(int Start, int End)> Ranges => CollectionsMarshal.AsSpan(_ranges);

    public void Add(int start, int count)
    {
        int end = start + count;
        if (count == 0) return;
        if (_ranges.Count > 0)
        {
            ref var last = ref CollectionsMarshal.AsSpan(_ranges)[^1];
            if (start <= last.End + NEAR && end >= last.Start - NEAR)
            {
                last = (Math.Min(start, last.Start), Math.Max(end, last.End));
                return;
            }
        }
        _ranges.Add((start, end));
        if (_ranges.Count > MOST) JoinAll();
    }

    public void Clear() => _ranges.Clear();

    void JoinAll()
    {
        var (start, end) = _ranges[0];
        foreach (var range in _ranges) (start, end) = (Math.Min(start, range.Start), Math.Max(end, range.End));
        _ranges.Clear();
        _ranges.Add((start, end));
    }
}
