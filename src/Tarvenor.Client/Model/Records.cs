namespace Tarvenor.Model;

/// How lists of the server are taken in: a record that is wrong costs the player this record, not the login.
public static class Records
{
    /// Takes in each record by itself. One that throws is reported and left out.
    public static void Apply<T>(object owner, IEnumerable<T> records, Action<T> apply)
    {
        foreach (var record in records) Apply(owner, record, apply);
    }

    /// As `Apply`, from the last record to the first.
    public static void ApplyBackwards<T>(object owner, IReadOnlyList<T> records, Action<T> apply)
    {
        for (int i = records.Count - 1; i >= 0; i--) Apply(owner, records[i], apply);
    }

    /// Of two records with one key the first one stays, and the other one is reported.
    public static void AddOnce<TKey, TValue>(object owner, Dictionary<TKey, TValue> table, TKey key, TValue value) where TKey : notnull
    {
        if (!table.TryAdd(key, value)) ReportDouble(owner, key);
    }

    /// Two records claim one key; the later one is left out.
    public static void ReportDouble(object owner, object key) =>
        EngineLog.Report(new InvalidDataException($"DoubledEntry: {owner.GetType().Name} has {key} already"), owner);

    static void Apply<T>(object owner, T record, Action<T> apply)
    {
        try
        {
            apply(record);
        }
        catch (Exception e)
        {
            EngineLog.Report(e, owner);
        }
    }
}
