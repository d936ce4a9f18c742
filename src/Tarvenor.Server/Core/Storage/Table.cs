using System.Text.Json;

namespace Tarvenor.Server.Core.Storage;

/// <summary>All rows of one kind. They are kept in memory and saved to the world's file.
/// Read with `Get` and `Of`. To change a row, get it from `Edit`, because only rows from there are saved.</summary>
public sealed class Table<T>(string name) : ITable where T : Row, new()
{
    readonly Dictionary<long, SortedDictionary<string, T>> _rows = [];
    readonly HashSet<(long Owner, string Key)> _changed = [];

    string ITable.Name => name;
    bool ITable.HasChanges => _changed.Count > 0;
    IEnumerable<long> ITable.ChangedOwners => _changed.Select(c => c.Owner);

    public T? Get(long owner, string key = "") => _rows.TryGetValue(owner, out var rows) ? rows.GetValueOrDefault(key) : null;
    public T? Get(long owner, long key) => Get(owner, Text(key));

    /// <summary>Sorted by key.</summary>
    public IReadOnlyCollection<T> Of(long owner) => _rows.TryGetValue(owner, out var rows) ? rows.Values : [];
    public IEnumerable<T> All => _rows.Values.SelectMany(rows => rows.Values);

    /// <summary>Rows that were added or changed since the last commit.</summary>
    public IEnumerable<T> ChangedOf(long owner) => Of(owner).Where(r => _changed.Contains((owner, r.Key)));

    /// <summary>Returns the row and marks it as changed; null if it does not exist.</summary>
    public T? Edit(long owner, string key = "")
    {
        var row = Get(owner, key);
        if (row != null) _changed.Add((owner, key));
        return row;
    }
    public T? Edit(long owner, long key) => Edit(owner, Text(key));
    public T Edit(T row)
    {
        _changed.Add((row.Owner, row.Key));
        return row;
    }

    /// <summary>Replaces a row with the same key.</summary>
    public T Add(long owner, string key, T row)
    {
        (row.Owner, row.Key) = (owner, key);
        Put(row);
        return Edit(row);
    }
    public T Add(long owner, long key, T row) => Add(owner, Text(key), row);

    public void Remove(T row)
    {
        if (!_rows.TryGetValue(row.Owner, out var rows) || !rows.Remove(row.Key)) return;
        if (rows.Count == 0) _rows.Remove(row.Owner);
        _changed.Add((row.Owner, row.Key));
    }

    void ITable.RemoveAllOf(long owner)
    {
        foreach (var row in Of(owner).ToArray()) Remove(row);
    }

    void ITable.Read(long owner, string key, string json)
    {
        var row = JsonSerializer.Deserialize<T>(json) ?? throw new InvalidDataException($"{name} {owner} {key} is empty");
        (row.Owner, row.Key) = (owner, key);
        Put(row);
    }

    void ITable.TakeChanges(Action<long, string, string?> write)
    {
        foreach (var (owner, key) in _changed) write(owner, key, Get(owner, key) is { } row ? JsonSerializer.Serialize(row) : null);
        _changed.Clear();
    }

    void ITable.Forget()
    {
        _rows.Clear();
        _changed.Clear();
    }

    ITable ITable.NewEmpty() => new Table<T>(name);

    void Put(T row)
    {
        if (!_rows.TryGetValue(row.Owner, out var rows)) _rows[row.Owner] = rows = new(StringComparer.Ordinal);
        rows[row.Key] = row;
    }

    /// <summary>Pads numbers to 19 digits, so that they are sorted by value.</summary>
    static string Text(long key) => key.ToString("D19");
}
