using Tarvenor.Services.Logging;

namespace Tarvenor.Ui.Framework.Mappings;

/// Turns two lists that belong together into one that is searched by key.
static class KeyedValues
{
    /// The last of equal keys counts. What is left over in the longer list has no partner.
    public static Dictionary<T, U> Make<T, U>(T[] keys, U[] values) where T : notnull
    {
        if (keys.Length != values.Length) Logger.Error(null, "UiMapping: length of key and values list differ!");
        var made = new Dictionary<T, U>(keys.Length);
        foreach (var (key, value) in keys.Zip(values)) made[key] = value;
        return made;
    }
}
