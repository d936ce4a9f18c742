namespace Tarvenor.Model;

/// <summary>Reads lists from the server record by record, so that a faulty record is skipped instead of failing the login.</summary>
public static class Records
{
    /// <summary>Calls `apply` for each record. If it throws, the record is reported and skipped.</summary>
    public static void Apply<T>(object owner, IEnumerable<T> records, Action<T> apply)
    {
        foreach (var record in records) Apply(owner, record, apply);
    }

    /// <summary>As `Apply`, from the last record to the first.</summary>
    public static void ApplyBackwards<T>(object owner, IReadOnlyList<T> records, Action<T> apply)
    {
        for (int i = records.Count - 1; i >= 0; i--) Apply(owner, records[i], apply);
    }

    /// <summary>If two records have the same key, the first one is kept and the other one is reported.</summary>
    public static void AddOnce<TKey, TValue>(object owner, Dictionary<TKey, TValue> table, TKey key, TValue value) where TKey : notnull
    {
        if (!table.TryAdd(key, value)) ReportDouble(owner, key);
    }

    /// <summary>Reports a record that was skipped because its key is already taken.</summary>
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
