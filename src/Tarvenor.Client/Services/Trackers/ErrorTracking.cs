using System.Globalization;
using System.Text;
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.Devices;

namespace Tarvenor.Services.Trackers;

/// Writes every reported exception into a file beside the player's settings, with the steps that led there. Nothing leaves the machine.
/// Called from any thread.
public static class ErrorTracking
{
    public const string FileName = "errors.log";

    const int KEPT_STEPS = 50;
    /// Of one run. A fault that comes back in every frame would fill the disk.
    const int MOST_ENTRIES = 100;
    const long MOST_BYTES = 1_000_000;

    static readonly Lock s_lock = new();
    static readonly Queue<string> s_steps = new();
    static readonly HashSet<int> s_written = [];
    static bool s_isOn;

    static ErrorTracking() => Statics.OnReset(End);

    /// For the rest of the program's run.
    public static void Initialize()
    {
        if (s_isOn) return;
        s_isOn = true;
        EngineLog.Reported += Write;
        EngineLog.Written += LogWarning;
    }

    /// One step on the way; only read when something fails later. Never hand over what only the player may know.
    public static void Log(string message)
    {
        lock (s_lock)
        {
            while (s_steps.Count >= KEPT_STEPS) s_steps.Dequeue();
            s_steps.Enqueue($"{DateTime.Now.ToString("HH:mm:ss.fff", CultureInfo.InvariantCulture)} {message}");
        }
    }

    static void LogWarning(LogLevel level, object? source, string format, object?[] values)
    {
        if (level >= LogLevel.Warning) Log(string.Format(CultureInfo.InvariantCulture, format, values));
    }

    static void Write(Exception exception, object? source)
    {
        string fault = exception.ToString();
        lock (s_lock)
        {
            if (s_written.Count >= MOST_ENTRIES || !s_written.Add(fault.GetHashCode())) return;
            var text = new StringBuilder(DateTime.Now.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture));
            text.Append($" {ApplicationInfo.Version} {source}\n{fault}\n");
            foreach (string step in s_steps) text.Append($"  {step}\n");
            s_steps.Clear();
            TryAppend(text.Append('\n').ToString());
        }
    }

    /// A full disk must not become the next error.
    static void TryAppend(string text)
    {
        try
        {
            Directory.CreateDirectory(Device.DataFolder);
            var file = new FileInfo(Path.Combine(Device.DataFolder, FileName));
            if (file.Exists && file.Length > MOST_BYTES) file.Delete();
            File.AppendAllText(file.FullName, text);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"{FileName}: {e.Message}");
        }
    }

    static void End()
    {
        EngineLog.Reported -= Write;
        EngineLog.Written -= LogWarning;
        s_isOn = false;
        s_steps.Clear();
        s_written.Clear();
    }
}
