using System.Collections.Concurrent;
using Tarvenor.Server.Core.Clocks;
using Tarvenor.Server.Core.Doors;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Core.Worlds;

/// <summary>The single thread that runs all requests and jobs one after the other, so that features need no locks.
/// After each step it runs the follow-ups and commits the changes. Responses and pushes are only sent then.</summary>
sealed class WorldLoop : IDisposable
{
    const int BACKUP_SECONDS = 3600, BEAT_SECONDS = 8, RETRY_SECONDS = 2, FAULT_RETRY_SECONDS = 3600;

    readonly World _world;
    readonly Action<JobRow, PushQueue> _runJob;
    readonly Action<PushQueue> _followUp;
    readonly Sessions _sessions;
    readonly Action<Exception> _log;
    readonly BlockingCollection<Action> _work = [];
    readonly Thread _thread;
    long _nextBackup, _nextBeat;
    /// <summary>The reason why the earliest job, which is due, could not be saved.</summary>
    StorageException? _jobFailure;
    bool _needsReload;

    public WorldLoop(World world, Action<JobRow, PushQueue> runJob, Action<PushQueue> followUp, Sessions sessions, Action<Exception> log)
    {
        _world = world;
        _runJob = runJob;
        _followUp = followUp;
        _sessions = sessions;
        _log = log;
        _nextBackup = world.Now + BACKUP_SECONDS;
        if (world.Clock is ManualClock manual) manual.Mover = target => Run(_ => MoveTo(manual, target)).GetAwaiter().GetResult();
        _thread = new(Loop) { Name = "World", IsBackground = true };
    }

    /// <summary>Raised every few seconds, for connections without a session.</summary>
    public event Action? BeatDue;

    /// <param name="upgrade">Runs first, with the time of the world's last change, because jobs that have fallen due since then rely on it.</param>
    public Task Start(Action<PushQueue> upgrade)
    {
        _world.JobTime = _world.ResumedFrom;
        var done = Run(upgrade);
        _world.Thread = _thread;
        _thread.Start();
        return done;
    }

    /// <summary>If the step throws after a change, the world is restored to the last commit.</summary>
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
        if (_thread.IsAlive) _thread.Join();
        _world.Thread = null;
        if (_world.Clock is ManualClock manual) manual.Mover = null;
    }

    void Loop()
    {
        _work.Take()();         // runs the upgrade
        _world.JobTime = null;
        while (!_work.IsCompleted)
        {
            RunDueJobs();
            Beat();
            if (!_work.TryTake(out var action, Pause())) continue;
            RunDueJobs();
            action();
        }
    }

    /// <summary>Uses game time, because clients measure the interval with it, even if a test moves the clock quickly.</summary>
    void Beat()
    {
        if (_world.Now < _nextBeat) return;
        _nextBeat = _world.Now + BEAT_SECONDS;
        _sessions.Beat();
        BeatDue?.Invoke();
    }

    int Pause()
    {
        long nextJob = _jobFailure != null ? _world.Now + RETRY_SECONDS : NextJob()?.RunsAt ?? long.MaxValue;
        var wait = _world.Clock.Until(Math.Min(nextJob, _nextBeat));
        return wait == null ? Timeout.Infinite : (int)Math.Ceiling(wait.Value.TotalMilliseconds);
    }

    T Step<T>(Func<PushQueue, T> step)
    {
        if (_needsReload) Reload();
        var push = new PushQueue();
        bool isWriting = false;                 // from then on the tables no longer know which rows have changed
        T result;
        try
        {
            result = step(push);
            // A due job that cannot be saved blocks all other changes. Otherwise it would run later with a time before them.
            if (_world.HasChanges && _jobFailure != null) throw _jobFailure.Again();
            if (_world.HasChanges) _followUp(push);
            isWriting = true;
            _world.Commit();
        }
        catch
        {
            if (isWriting || _world.HasChanges) Reload();
            throw;
        }
        _sessions.Send(push);
        push.RunRest();
        return result;
    }

    /// <summary>If reloading fails, the tables are incomplete, and no step may run until it succeeds.</summary>
    void Reload()
    {
        _needsReload = true;
        _world.Reload();
        _needsReload = false;
    }

    void RunDueJobs()
    {
        while (NextJob() is { } job && job.RunsAt <= _world.Now)
            if (!TryRunJob(job)) return;
        _jobFailure = null;
        if (_world.Now < _nextBackup || _world.Clock is ManualClock) return;
        _nextBackup = _world.Now + BACKUP_SECONDS;
        Guard(_world.BackUp);
    }

    /// <summary>Returns false if the job could not be saved. It is then retried later.</summary>
    bool TryRunJob(JobRow job)
    {
        bool isRetry = _jobFailure != null;
        _jobFailure = null;
        _world.JobTime = job.RunsAt;
        try
        {
            RunOrPostpone(job.Key);
        }
        catch (Exception e)
        {
            _jobFailure = e as StorageException ?? new("The world cannot be saved.", e);
            if (!isRetry) _log(e);
        }
        _world.JobTime = null;
        return _jobFailure == null;
    }

    /// <summary>Postpones a job whose rules throw an exception. Otherwise it would block all others. Whatever waits for it, such as an army,
    /// is late but not lost.</summary>
    void RunOrPostpone(string key)
    {
        try
        {
            Step(push => Take(key, job => _runJob(job, push)));
        }
        catch (Exception e) when (e is not StorageException)
        {
            Step(_ => _world.Table<JobRow>().Edit(0, key)?.RetryAt = _world.Clock.Now + FAULT_RETRY_SECONDS);     // null if only its pushes have failed
            _log(e);
        }
    }

    /// <summary>Looks up the job by key, because a reload replaces all row objects.</summary>
    bool Take(string key, Action<JobRow> run)
    {
        if (_world.Table<JobRow>().Get(0, key) is not { } job) return false;
        _world.Table<JobRow>().Remove(job);
        run(job);
        return true;
    }

    JobRow? NextJob() => _world.Table<JobRow>().Of(0).MinBy(j => (j.RunsAt, j.Id));

    void MoveTo(ManualClock clock, double target)
    {
        while (NextJob() is { } job && job.RunsAt <= target)
        {
            clock.Exact = job.RunsAt;
            if (!TryRunJob(job)) break;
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
