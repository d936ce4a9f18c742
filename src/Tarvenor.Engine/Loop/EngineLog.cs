using System.Globalization;

namespace Tarvenor.Engine;

public enum LogLevel
{
    Debug,
    Info,
    Warning,
    Error,
}

/// <summary>The log of the engine, and of code without a logger of its own. Listeners receive all entries, even if printing is disabled.</summary>
public static class EngineLog
{
    public delegate void TextSink(LogLevel level, object? source, string format, object?[] values);
    public delegate void ExceptionSink(Exception exception, object? source);

    const string ColorStart = "<color=", ColorEnd = "</color>";

    static EngineLog() => Statics.OnReset(static () => Handler = new Output());

    public static event TextSink? Written;
    public static event ExceptionSink? Reported;

    /// <summary>True to print all entries above the debug level to the standard error stream.</summary>
    public static bool Prints { get; set; } = true;

    /// <summary>Receives each entry first. A replacement must pass the entries for the listeners on to the previous handler.</summary>
    public static ILogHandler Handler { get; set; } = new Output();

    public static void Write(LogLevel level, object? source, string format, params object?[] values) => Handler.Write(level, source, format, values);
    public static void Report(Exception exception, object? source = null) => Handler.Report(exception, source);

    /// <summary>Prints a line to the standard error stream. It is lost if the terminal is gone or the log's disk is full: no reason to end the game.</summary>
    public static void Print(string line)
    {
        try
        {
            Console.Error.WriteLine(line);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
        }
    }

    /// <summary>Returns the formatted entry, and the colour of a tag that encloses all of it.</summary>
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
            Print($"{level}: {text}");
        }

        public void Report(Exception exception, object? source)
        {
            Reported?.Invoke(exception, source);
            if (Prints) Print($"{source ?? "Engine"}: {exception}");
        }
    }
}
