namespace Tarvenor.Engine;

/// An operation that ends in a later frame. Coroutines can wait for it.
public class AsyncOperation
{
    public bool IsDone { get; private set; }
    /// From 0 to 1.
    public float Progress { get; protected internal set; }
    /// The exception that caused a failure; null after a success.
    public Exception? Error { get; private set; }

    protected internal void Finish(Exception? error = null)
    {
        Error = error;
        Progress = 1;
        IsDone = true;
    }
}
