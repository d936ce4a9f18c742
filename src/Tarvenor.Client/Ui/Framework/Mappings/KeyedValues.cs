using Tarvenor.Services.Logging;

namespace Tarvenor.Ui.Framework.Mappings;

/// <summary>Makes a dictionary of two parallel lists.</summary>
static class KeyedValues
{
    /// <summary>Of equal keys the last one wins. Surplus entries of the longer list are ignored.</summary>
    public static Dictionary<T, U> Make<T, U>(T[] keys, U[] values) where T : notnull
    {
        if (keys.Length != values.Length) Logger.Error(null, "UiMapping: length of key and values list differ!");
        var made = new Dictionary<T, U>(keys.Length);
        foreach (var (key, value) in keys.Zip(values)) made[key] = value;
        return made;
    }
}
