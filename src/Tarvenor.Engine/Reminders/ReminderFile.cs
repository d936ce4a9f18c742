/*
 * Keeps reminders in a JSON file. `Save` turns them into bytes at once and leaves the disk to a
 * background `Write`, which can also be called directly to finish pending work.
 */
using System.Text.Json;

namespace Tarvenor.Engine;

/// <summary>Stores the scheduled reminders. The file is written in the background, so that no frame waits for the disk.</summary>
sealed class ReminderFile(string path)
{
    static readonly JsonSerializerOptions s_strict = new() { RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true };

    readonly Lock _writing = new();
    byte[]? _unsaved;

    public IEnumerable<Reminder> Read()
    {
        try
        {
            if (!File.Exists(path)) return [];
            // A missing or null title raises a `JsonException`, which puts the file aside; null
            // list entries are merely dropped.
            return (JsonSerializer.Deserialize<List<Reminder?>>(File.ReadAllBytes(path), s_strict) ?? []).OfType<Reminder>();
        }
        catch (Exception e) when (e is JsonException or IOException or UnauthorizedAccessException)
        {
            SafeFile.PutAside(path, e);
            return [];
        }
    }

    public void Save(IEnumerable<Reminder> reminders)
    {
        // Later changes to the collection cannot disturb the background write. A second save
        // before it replaces the bytes, so only the newest are written.
        _unsaved = JsonSerializer.SerializeToUtf8Bytes(reminders);
        App.RunInBackground(Write);
    }

    /// <summary>Writes the latest content unless it has been written already.</summary>
    public void Write()
    {
        // Makes a second caller wait for a write in progress, even if nothing is left for it.
        lock (_writing)
        {
            if (Interlocked.Exchange(ref _unsaved, null) is not { } content) return;
            try
            {
                SafeFile.Write(path, content);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                EngineLog.Write(LogLevel.Warning, nameof(Reminders), "The reminders cannot be saved: {0}", e.Message);
            }
        }
    }
}
