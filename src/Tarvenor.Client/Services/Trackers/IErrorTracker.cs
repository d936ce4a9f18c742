using System.Diagnostics;

namespace Tarvenor.Services.Trackers;

/// Keeps faults that the game lived through, and the steps before them. Called from any thread.
public interface IErrorTracker
{
    void Log(string message, Exception? exception = null);
    void RecordException(string name, string reason, Exception? exception);
    void RecordException(string name, string reason, string? stackTrace);
    void RecordException(string name, string reason, StackTrace stackTrace);
}
