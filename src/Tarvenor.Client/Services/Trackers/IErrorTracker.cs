using System.Diagnostics;

namespace Tarvenor.Services.Trackers;

/// <summary>Records non-fatal errors and the breadcrumbs before them. Thread-safe.</summary>
public interface IErrorTracker
{
    void Log(string message, Exception? exception = null);
    void RecordException(string name, string reason, Exception? exception);
    void RecordException(string name, string reason, string? stackTrace);
    void RecordException(string name, string reason, StackTrace stackTrace);
}
