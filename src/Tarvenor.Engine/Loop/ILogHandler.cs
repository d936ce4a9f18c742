namespace Tarvenor.Engine;

/// <summary>Handles log entries. Must be thread-safe.</summary>
public interface ILogHandler
{
    void Write(LogLevel level, object? source, string format, object?[] values);
    void Report(Exception exception, object? source);
}
