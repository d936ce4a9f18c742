/*
 * Numbers are handed out on first request, counting up from 0 for the whole process, so all
 * binders share them and the warm-up thread can assign them too.
 */
namespace Tarvenor.Injection;

/// <summary>Gives each pair of type and name a small number, so that a binder can be an array.</summary>
static class Keys
{
    static readonly Dictionary<(Type, string?), int> s_numbers = [];
    /// <summary>
    /// An entry's index is its number, so entries must not be removed or reordered.
    /// </summary>
    static readonly List<(Type Type, string? Name)> s_keys = [];
    static readonly Lock s_lock = new();

    public static int Of(Type type, string? name)
    {
        lock (s_lock)
        {
            if (s_numbers.TryGetValue((type, name), out int number)) return number;
            s_keys.Add((type, name));
            return s_numbers[(type, name)] = s_keys.Count - 1;
        }
    }

    public static int Of<T>(string? name) => name == null ? Unnamed<T>.Number : Of(typeof(T), name);

    public static (Type Type, string? Name) At(int number)
    {
        // Reading needs the lock as well, because another thread may be growing the list.
        lock (s_lock) return s_keys[number];
    }

    public static string Text(int number)
    {
        var (type, name) = At(number);
        return name == null ? $"{type}" : $"{type} \"{name}\"";
    }

    static class Unnamed<T>
    {
        /// <summary>
        /// The runtime initializes this once per T, so later unnamed lookups skip the lock and the
        /// dictionary.
        /// </summary>
        public static readonly int Number = Of(typeof(T), null);
    }
}
