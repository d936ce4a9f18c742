namespace Tarvenor.Engine;

/// Something that ends in a later frame. Routines can wait for it.
public class AsyncOperation
{
    public bool IsDone { get; private set; }
    /// 0..1
    public float Progress { get; protected internal set; }
    /// Why it failed; none after a success.
    public Exception? Error { get; private set; }

    protected internal void Finish(Exception? error = null)
    {
        Error = error;
        Progress = 1;
        IsDone = true;
    }
}
