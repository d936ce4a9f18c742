namespace Tarvenor.Services.Trackers;

/// Keeps what helps to understand a failure afterwards. Called from any thread.
public interface IErrorTracker
{
    /// One step on the way; only read when something fails later.
    void Log(string message, Exception? exception);
    /// Something failed, and the game went on.
    void RecordException(string name, string reason, Exception? exception);
}
