namespace Tarvenor.Server.Core.Storage;

/// What the file needs of a table, whatever its rows are.
interface ITable
{
    string Name { get; }
    bool HasChanges { get; }
    IEnumerable<long> ChangedOwners { get; }

    void RemoveAllOf(long owner);

    void Read(long owner, string key, string json);
    /// Every row that changed since the last call, with nothing for a removed one.
    void TakeChanges(Action<long, string, string?> write);
    void Forget();
    /// Another table of the same kind, without rows.
    ITable NewEmpty();
}
