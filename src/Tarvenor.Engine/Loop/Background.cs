namespace Tarvenor.Engine;

/// Work on other threads whose result comes back to the main thread, never in the frame in which it was asked for.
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

    /// For work that somebody would do anyway when he needs it: he meets its faults then.
    internal static void Ahead(Action work) => Run(work, static () => { }, static _ => { });

    /// Tests step frames faster than files are read: with this before each step, work asked for in one frame is there in the next.
    internal static void WaitForAll() => SpinWait.SpinUntil(static () => Volatile.Read(ref s_running) == 0);
}
