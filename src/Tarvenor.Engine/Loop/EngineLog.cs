using System.Globalization;

namespace Tarvenor.Engine;

public enum LogLevel
{
    Debug,
    Info,
    Warning,
    Error,
}

/// Where the engine, and whoever has no better place, tells what happened. Sinks hear everything, also while printing is off.
public static class EngineLog
{
    public delegate void TextSink(LogLevel level, object? source, string format, object?[] values);
    public delegate void ExceptionSink(Exception exception, object? source);

    const string ColorStart = "<color=", ColorEnd = "</color>";

    static EngineLog() => Statics.OnReset(static () => Handler = new Output());

    public static event TextSink? Written;
    public static event ExceptionSink? Reported;

    /// Whether everything above the debug level is printed to the error stream as well.
    public static bool Prints { get; set; } = true;

    /// Gets each entry first. Whoever takes its place hands on to the one before what the sinks shall hear.
    public static ILogHandler Handler { get; set; } = new Output();

    public static void Write(LogLevel level, object? source, string format, params object?[] values) => Handler.Write(level, source, format, values);
    public static void Report(Exception exception, object? source = null) => Handler.Report(exception, source);

    /// An entry in words, and the colour of markup that stands around all of it.
    public static (string Text, Color32? Color) Read(string format, object?[] values)
    {
        string text = string.Format(CultureInfo.InvariantCulture, format, values);
        int end = text.StartsWith(ColorStart, StringComparison.Ordinal) && text.EndsWith(ColorEnd, StringComparison.Ordinal) ? text.IndexOf('>') : -1;
        return end > 0 && Color.TryHex(text.AsSpan(ColorStart.Length..end), out var color) ? (text[(end + 1)..^ColorEnd.Length], color) : (text, null);
    }

    sealed class Output : ILogHandler
    {
        public void Write(LogLevel level, object? source, string format, object?[] values)
        {
            Written?.Invoke(level, source, format, values);
            if (!Prints || level == LogLevel.Debug) return;
            var (text, color) = Read(format, values);
            if (color is { } c && !Console.IsErrorRedirected && !OperatingSystem.IsWindows()) text = $"\e[38;2;{c.R};{c.G};{c.B}m{text}\e[0m";
            Console.Error.WriteLine($"{level}: {text}");
        }

        public void Report(Exception exception, object? source)
        {
            Reported?.Invoke(exception, source);
            if (Prints) Console.Error.WriteLine($"{source ?? "Engine"}: {exception}");
        }
    }
}
