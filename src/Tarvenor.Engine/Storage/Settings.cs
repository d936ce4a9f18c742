using System.Globalization;
using System.Text.Json;

namespace Tarvenor.Engine;

/// <summary>Persistent key-value settings in one file of the data folder. They are written by `Save` and when the program quits.</summary>
public static class Settings
{
    static Dictionary<string, string>? s_values;
    static bool s_changed;

    static Settings() => Statics.OnReset(Forget);

    static string FilePath => Path.Combine(Device.DataFolder, "settings.json");
    static Dictionary<string, string> Values => s_values ??= Read();

    public static bool Has(string key) => Values.ContainsKey(key);
    public static string GetText(string key, string fallback) => Values.GetValueOrDefault(key, fallback);
    public static void SetText(string key, string value)
    {
        if (Values.TryGetValue(key, out string? old) && old == value) return;
        Values[key] = value;
        s_changed = true;
    }

    public static float GetFloat(string key, float fallback) =>
        float.TryParse(GetText(key, ""), NumberStyles.Float, CultureInfo.InvariantCulture, out float value) && float.IsFinite(value) ? value : fallback;
    public static void SetFloat(string key, float value) => SetText(key, value.ToString("R", CultureInfo.InvariantCulture));

    public static void Remove(string key) => s_changed |= Values.Remove(key);

    /// <summary>Reports an error if the file cannot be written. The values are still available during this run.</summary>
    public static void Save()
    {
        if (!s_changed) return;
        try
        {
            SafeFile.Write(FilePath, JsonSerializer.SerializeToUtf8Bytes(new SortedDictionary<string, string>(Values, StringComparer.Ordinal), s_readable));
            s_changed = false;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            EngineLog.Write(LogLevel.Warning, nameof(Settings), "The settings cannot be saved: {0}", e.Message);
        }
    }

    static readonly JsonSerializerOptions s_readable = new() { WriteIndented = true };

    static Dictionary<string, string> Read()
    {
        try
        {
            if (!File.Exists(FilePath)) return [];
            var stored = JsonSerializer.Deserialize<Dictionary<string, string?>>(File.ReadAllBytes(FilePath)) ?? [];
            return stored.Where(entry => entry.Value != null).ToDictionary(entry => entry.Key, entry => entry.Value!);     // null represents the default value
        }
        catch (Exception e) when (e is JsonException or IOException or UnauthorizedAccessException)
        {
            SafeFile.PutAside(FilePath, e);
        }
        return [];
    }

    /// <summary>Discards the cached values, so that the next access reads the file, possibly from another folder.</summary>
    internal static void Forget()
    {
        s_values = null;
        s_changed = false;
    }
}
