namespace Tarvenor.Engine;

/// Values of shader properties by their id. The few that a material has are found faster in a row than in a table.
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

    public bool TryGet(int id, out Value value)
    {
        int at = Array.IndexOf(_ids, id, 0, _count);
        value = at < 0 ? default : _values[at];
        return at >= 0;
    }

    public void CopyTo(Values other)
    {
        for (int i = 0; i < _count; i++) other.Set(_ids[i], _values[i]);
    }

    public void Clear() => _count = 0;
}
