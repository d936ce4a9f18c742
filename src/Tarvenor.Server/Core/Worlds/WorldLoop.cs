using System.Collections.Concurrent;
using Tarvenor.Server.Core.Clocks;
using Tarvenor.Server.Core.Doors;
using Tarvenor.Server.Core.Pushing;

namespace Tarvenor.Server.Core.Worlds;

/// One thread that runs every request and every job, one after the other: rules need no locks.
/// After each step comes what follows from it; then the changes are committed, and only then answers and pushes leave.
sealed class WorldLoop : IDisposable
{
    const int BACKUP_SECONDS = 3600, BEAT_SECONDS = 8;

    readonly World _world;
    readonly Action<JobRow, PushQueue> _runJob;
    readonly Action<PushQueue> _followUp;
    readonly Sessions _sessions;
    readonly Action<Exception> _log;
    readonly BlockingCollection<Action> _work = [];
    readonly Thread _thread;
    long _nextBackup, _nextBeat;

    public WorldLoop(World world, Action<JobRow, PushQueue> runJob, Action<PushQueue> followUp, Sessions sessions, Action<Exception> log)
    {
        (_world, _runJob, _followUp, _sessions, _log) = (world, runJob, followUp, sessions, log);
        _nextBackup = world.Now + BACKUP_SECONDS;
        if (world.Clock is ManualClock manual) manual.Mover = target => Run(_ => MoveTo(manual, target)).GetAwaiter().GetResult();
        _thread = new(Loop) { Name = "World", IsBackground = true };
        _thread.Start();
    }

    /// The step may throw before its first change; after one, the world goes back to its last commit.
    public Task<T> Run<T>(Func<PushQueue, T> step)
    {
        var done = new TaskCompletionSource<T>(TaskCreationOptions.RunContinuationsAsynchronously);
        _work.Add(() =>
        {
            try
            {
                done.SetResult(Step(step));
            }
            catch (Exception e)
            {
                done.SetException(e);
            }
        });
        return done.Task;
    }

    public Task Run(Action<PushQueue> step) => Run(push =>
    {
        step(push);
        return true;
    });

    public void Dispose()
    {
        _work.CompleteAdding();
        _thread.Join();
        if (_world.Clock is ManualClock manual) manual.Mover = null;
    }

    void Loop()
    {
        while (!_work.IsCompleted)
        {
            RunDueJobs();
            Beat();
            if (!_work.TryTake(out var action, Pause())) continue;
            RunDueJobs();
            action();
        }
    }

    /// By the clock of the game: a client counts its seconds, however fast a test lets them go by.
    void Beat()
    {
        if (_world.Now < _nextBeat) return;
        _nextBeat = _world.Now + BEAT_SECONDS;
        _sessions.Beat();
    }

    int Pause()
    {
        var wait = _world.Clock.Until(Math.Min(NextJob()?.Due ?? long.MaxValue, _nextBeat));
        return wait == null ? Timeout.Infinite : (int)Math.Ceiling(wait.Value.TotalMilliseconds);
    }

    T Step<T>(Func<PushQueue, T> step)
    {
        var push = new PushQueue();
        bool isWriting = false;                 // from then on the tables no longer know what has changed
        T result;
        try
        {
            result = step(push);
            if (_world.HasChanges) _followUp(push);
            isWriting = true;
            _world.Commit();
        }
        catch
        {
            if (isWriting || _world.HasChanges) _world.Reload();
            throw;
        }
        _sessions.Send(push);
        return result;
    }

    void RunDueJobs()
    {
        while (NextJob() is { } job && job.Due <= _world.Now) RunJob(job);
        if (_world.Now < _nextBackup || _world.Clock is ManualClock) return;
        _nextBackup = _world.Now + BACKUP_SECONDS;
        Guard(_world.BackUp);
    }

    /// A job that fails is not tried again: it would fail for ever and hold up all others.
    void RunJob(JobRow job)
    {
        var (id, kind) = (job.Id, job.Kind);
        _world.JobTime = job.Due;
        Guard(() => Step(push =>
        {
            _world.Table<JobRow>().Remove(job);
            _runJob(job, push);
            return true;
        }));
        _world.JobTime = null;
        if (_world.Table<JobRow>().Get(0, id) is not { } left || left.Kind != kind) return;
        _world.Table<JobRow>().Remove(left);
        Guard(_world.Commit);
    }

    JobRow? NextJob() => _world.Table<JobRow>().Of(0).MinBy(j => (j.Due, j.Id));

    void MoveTo(ManualClock clock, double target)
    {
        while (NextJob() is { } job && job.Due <= target)
        {
            clock.Exact = job.Due;
            RunJob(job);
        }
        clock.Exact = target;
    }

    void Guard(Action action)
    {
        try
        {
            action();
        }
        catch (Exception e)
        {
            _log(e);
        }
    }
}
