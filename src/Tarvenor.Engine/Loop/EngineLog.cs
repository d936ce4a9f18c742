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

    public static event TextSink? Written;
    public static event ExceptionSink? Reported;

    /// Whether warnings, errors and exceptions are printed to the error stream as well.
    public static bool Prints { get; set; } = true;

    public static void Write(LogLevel level, object? source, string format, params object?[] values)
    {
        Written?.Invoke(level, source, format, values);
        if (Prints && level >= LogLevel.Warning) Console.Error.WriteLine($"{level}: {string.Format(format, values)}");
    }

    public static void Report(Exception exception, object? source = null)
    {
        Reported?.Invoke(exception, source);
        if (Prints) Console.Error.WriteLine($"{source ?? "Engine"}: {exception}");
    }
}
