namespace Tarvenor.Proto.Generator.Files;

/// <summary>Reports duplicate numbers and names in a message or enum, and the use of reserved numbers.</summary>
sealed class NumberGuard
{
    readonly Dictionary<int, string> _used = [];
    readonly HashSet<string> _names = [];
    readonly List<(int First, int Last)> _reserved = [];

    public void Reserve(int first, int last) => _reserved.Add((first, last));

    /// <summary>Returns an error message for the number or name, or null.</summary>
    public string? Use(int number, string name)
    {
        if (!_names.Add(name)) return $"{name} occurs twice";
        if (_used.TryGetValue(number, out string owner)) return $"{name} has the number {number} of {owner}";
        _used.Add(number, name);
        return _reserved.Any(range => number >= range.First && number <= range.Last) ? $"{name} has the reserved number {number}" : null;
    }
}
