namespace Tarvenor.Engine;

/// <summary>Runs work on other threads and returns the result to the main thread, at the earliest in the next frame.</summary>
static class Background
{
    static int s_running;

    internal static void Run(Action? work, Action done, Action<Exception> failed) => Run(
        () =>
        {
            work?.Invoke();
            return true;
        },
        _ => done(),
        failed);

    internal static void Run<T>(Func<T> work, Action<T> done, Action<Exception> failed)
    {
        Interlocked.Increment(ref s_running);
        ThreadPool.UnsafeQueueUserWorkItem(_ =>
        {
            Action answer;
            try
            {
                var result = work();
                answer = () => done(result);
            }
            catch (Exception e)
            {
                answer = () => failed(e);
            }
            App.Post(answer);
            Interlocked.Decrement(ref s_running);
        }, null);
    }

    /// <summary>Starts work in advance that would otherwise be done on demand. Exceptions are ignored, because they occur again on demand.</summary>
    internal static void Ahead(Action work) => Run(work, static () => { }, static _ => { });

    /// <summary>Blocks until all work is done, and returns false if that takes longer. Tests run frames faster than files can be read, so they call this before
    /// each frame.</summary>
    internal static bool WaitForAll(int milliseconds = Timeout.Infinite) => SpinWait.SpinUntil(static () => Volatile.Read(ref s_running) == 0, milliseconds);
}
