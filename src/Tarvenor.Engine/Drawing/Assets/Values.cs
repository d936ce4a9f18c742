using System.Runtime.CompilerServices;

namespace Tarvenor.Engine;

/// <summary>Property values by id. A linear search is used, because it is faster than a dictionary for the few values of a material.</summary>
sealed class Values
{
    int[] _ids = [];
    Value[] _values = [];
    int _count;

    public void Set(int id, in Value value)
    {
        int at = Array.IndexOf(_ids, id, 0, _count);
        if (at < 0)
        {
            if (_count == _ids.Length)
            {
                int size = Math.Max(4, _count * 2);
                Array.Resize(ref _ids, size);
                Array.Resize(ref _values, size);
            }
            _ids[at = _count++] = id;
        }
        _values[at] = value;
    }

    /// <summary>Reuses the memory of the previous matrix, because matrices change in each frame.</summary>
    public void Set(int id, in Matrix4x4 value)
    {
        if (TryGet(id, out var old) && old.Other is StrongBox<Matrix4x4> box) box.Value = value;
        else Set(id, new Value(default, new StrongBox<Matrix4x4>(value)));
    }

    public bool TryGet(int id, out Value value)
    {
        int at = Array.IndexOf(_ids, id, 0, _count);
        value = at < 0 ? default : _values[at];
        return at >= 0;
    }

    public void CopyTo(Values other)
    {
        for (int i = 0; i < _count; i++)
        {
            if (_values[i].Other is StrongBox<Matrix4x4> box) other.Set(_ids[i], box.Value);
            else other.Set(_ids[i], _values[i]);
        }
    }

    public void Clear() => _count = 0;
}
