/*
 * Checks the queue that carries work from any thread into the frames of the main thread. Each test
 * queues actions that write to a log, and StepTo then advances one frame of 0.25 s and compares
 * the whole log. Expected lists therefore grow from step to step unless the log is cleared.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame;

namespace Tarvenor.Client.Tests.Frame;

public sealed class MainThreadQueueTests : IDisposable
{
    readonly TestRig _rig = new();
    readonly List<string> _log = [];

    /// <summary>
    /// Field initializers run before the constructor, so the rig already exists when the queue is
    /// set up.
    /// </summary>
    public MainThreadQueueTests() => MainThreadQueue.Initialize();
    public void Dispose() => _rig.Dispose();

    void Queue(string name, float delay = 0) => MainThreadQueue.QueueOnMainThread(() => _log.Add(name), delay);

    void StepTo(params string[] expected)
    {
        _rig.Step(1, dt: 0.25f);
        Assert.Equal(expected, _log);
    }

    [Fact]
    public void Work_of_other_threads_runs_in_the_next_frame_in_order()
    {
        // Due after two frames of 0.25 s, although it was queued first.
        Queue("later", 0.5f);
        var worker = new Thread(() =>
        {
            Queue("a");
            // "c" is queued while a frame is already running its work, so it has to wait for the
            // next one.
            MainThreadQueue.QueueOnMainThread(() => Queue("c"));
            Queue("b");
        });
        worker.Start();
        worker.Join();
        // The worker has ended, so an empty log proves that nothing ran on its thread.
        Assert.Empty(_log);
        StepTo("a", "b");
        StepTo("a", "b", "c", "later");
    }

    [Fact]
    public void Nothing_runs_twice_or_gets_lost_when_something_fails()
    {
        var queue = MainThreadQueue.Instance!;
        for (int i = 0; i < 2; i++)
        {
            Queue("before");
            MainThreadQueue.QueueOnMainThread(() => throw new InvalidOperationException("failed"));
            Queue("behind");
        }
        // Without a handler, a failure ends the work of this frame. The failed action is gone, and
        // what stood behind it runs in the next frame up to the second failure.
        StepTo("before");
        StepTo("before", "behind", "before");
        Assert.Equal(2, _rig.Errors.Count);
        _rig.Errors.Clear();
        StepTo("before", "behind", "before", "behind");

        // With a handler the error is passed on, and the rest still runs in the same frame.
        queue.SetExceptionHandler(error => _log.Add(error.Message));
        _log.Clear();
        MainThreadQueue.QueueOnMainThread(() => throw new InvalidOperationException("failed"));
        Queue("behind");
        StepTo("failed", "behind");
    }

    [Fact]
    public void Logout_leaves_nothing_of_the_old_session()
    {
        var queue = MainThreadQueue.Instance!;
        Queue("old");
        // While paused like this, the queue neither runs waiting work nor accepts new work.
        queue.Pause(true, true);
        Queue("refused");
        StepTo();
        // Must come before resuming, or "old" would run in the next session.
        queue.Clear();
        queue.Pause(false, false);
        Queue("new");
        StepTo("new");
    }
}
