namespace Tarvenor.Server.Core.Storage;

/// The untyped access to a table that storage needs.
interface ITable
{
    string Name { get; }
    bool HasChanges { get; }
    IEnumerable<long> ChangedOwners { get; }

    void RemoveAllOf(long owner);

    void Read(long owner, string key, string json);
    /// Reports each row that has changed since the last call, with null for a removed one.
    void TakeChanges(Action<long, string, string?> write);
    void Forget();
    /// Creates an empty table of the same kind.
    ITable NewEmpty();
}
