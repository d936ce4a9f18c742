namespace Tarvenor.Engine;

/// <summary>An operation that ends in a later frame. Coroutines can wait for it.</summary>
public class AsyncOperation
{
    public bool IsDone { get; private set; }
    /// <summary>From 0 to 1.</summary>
    public float Progress { get; protected internal set; }
    /// <summary>The exception that caused a failure; null after a success.</summary>
    public Exception? Error { get; private set; }

    protected internal void Finish(Exception? error = null)
    {
        Error = error;
        Progress = 1;
        IsDone = true;
    }
}
