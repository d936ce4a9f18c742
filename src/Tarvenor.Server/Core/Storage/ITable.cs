namespace Tarvenor.Server.Core.Storage;

/// <summary>The untyped access to a table that storage needs.</summary>
interface ITable
{
    string Name { get; }
    bool HasChanges { get; }
    IEnumerable<long> ChangedOwners { get; }

    void RemoveAllOf(long owner);

    void Read(long owner, string key, string json);
    /// <summary>Reports each row that has changed since the last call, with null for a removed one.</summary>
    void TakeChanges(Action<long, string, string?> write);
    void Forget();
    /// <summary>Creates an empty table of the same kind.</summary>
    ITable NewEmpty();
}
