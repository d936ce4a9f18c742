namespace Tarvenor.Engine;

/// Takes the entries of the engine's log, from any thread.
public interface ILogHandler
{
    void Write(LogLevel level, object? source, string format, object?[] values);
    void Report(Exception exception, object? source);
}
