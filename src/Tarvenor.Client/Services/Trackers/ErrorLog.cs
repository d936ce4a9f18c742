using System.Globalization;
using System.Text;
using Tarvenor.Core;
using Tarvenor.Frame.Devices;

namespace Tarvenor.Services.Trackers;

/// <summary>Writes every reported exception to a file in the data folder, with the breadcrumbs before it. Nothing is sent anywhere.
/// Thread-safe.</summary>
public static class ErrorLog
{
    public const string FileName = "errors.log";

    const int KEPT_STEPS = 50;
    /// <summary>Per run of the program. An error in every frame would otherwise fill the disk.</summary>
    const int MOST_ENTRIES = 100;
    const long MOST_BYTES = 1_000_000;

    static readonly Lock s_lock = new();
    static readonly RingBuffer<string> s_steps = new(KEPT_STEPS + 1);
    static readonly Dictionary<string, string> s_keys = [];
    static readonly HashSet<int> s_written = [];
    static bool s_isOn;

    static ErrorLog() => Statics.OnReset(End);

    /// <summary>Starts listening to the engine's log.</summary>
    public static void Open()
    {
        if (s_isOn) return;
        s_isOn = true;
        EngineLog.Reported += Write;
        EngineLog.Written += AddEntry;
    }

    /// <summary>Sets a value that is written with every error.</summary>
    public static void SetKey(string key, string value)
    {
        lock (s_lock) s_keys[key] = value;
    }

    public static void AddStep(string message)
    {
        lock (s_lock) s_steps.Add($"{DateTime.Now.ToString("HH:mm:ss.fff", CultureInfo.InvariantCulture)} {message}");
    }

    static void AddEntry(LogLevel level, object? source, string format, object?[] values)
    {
        if (level > LogLevel.Debug) AddStep(EngineLog.Read(format, values).Text);
    }

    static void Write(Exception exception, object? source)
    {
        string fault = exception.ToString();
        lock (s_lock)
        {
            if (s_written.Count >= MOST_ENTRIES || !s_written.Add(fault.GetHashCode())) return;
            var text = new StringBuilder(DateTime.Now.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture));
            text.Append($" {ApplicationInfo.Version}");
            foreach (var (key, value) in s_keys) text.Append($" [{key}: {value}]");
            text.Append($" {source}\n{fault}\n");
            for (int i = 0; i < s_steps.Count; i++) text.Append($"  {s_steps[i]}\n");
            s_steps.Clear();
            TryAppend(text.Append('\n').ToString());
        }
    }

    /// <summary>Ignores a full disk: reporting that as an error would write to the file again.</summary>
    static void TryAppend(string text)
    {
        try
        {
            SafeFile.CreateFolder(Device.DataFolder);
            var file = new FileInfo(Path.Combine(Device.DataFolder, FileName));
            if (file.Exists && file.Length > MOST_BYTES) file.Delete();
            File.AppendAllText(file.FullName, text);
            SafeFile.KeepOthersOut(file.FullName);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            EngineLog.Print($"{FileName}: {e.Message}");
        }
    }

    static void End()
    {
        EngineLog.Reported -= Write;
        EngineLog.Written -= AddEntry;
        s_isOn = false;
        s_steps.Clear();
        s_keys.Clear();
        s_written.Clear();
    }
}
