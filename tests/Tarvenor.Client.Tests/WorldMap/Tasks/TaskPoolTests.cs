/*
 * Checks that tasks which return to the pool of the task manager model keep nothing from their
 * earlier use. Assigning Task makes a task the current one, Advance moves on to the successor that
 * fits its result, and the Create methods hand out returned tasks again. The constructor fills in
 * the binder and the signal by hand, and _locks counts how often that signal is dispatched.
 */
using Tarvenor.Injection;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Tasks;
using static Tarvenor.WorldMap.Tasks.WmAutomatedTaskBase.TaskState;

namespace Tarvenor.Client.Tests.WorldMap.Tasks;

public sealed class TaskPoolTests
{
    readonly Binder _binder = new();
    readonly WmAutomatedTaskManagerModel _model;
    int _locks;

    public TaskPoolTests()
    {
        _model = new() { InjectionBinder = _binder, LockCameraInputSignal = new() };
        _model.LockCameraInputSignal.AddListener(() => _locks++);
    }

    [Fact]
    public void Branches_that_are_not_taken_come_back_from_the_pool_without_their_links()
    {
        WmAutomatedTaskBase first = Flight(), skipped = Flight().Then(_model.CreateWaitTask(1)), fallback = _model.CreateWaitTask(2);
        first.OnSuccess = skipped;
        first.OnFailure = fallback;
        _model.Task = first;

        // The failure leads to fallback, so skipped never runs. It must return to the pool all the
        // same, together with first.
        first.State = FinishedWithFailure;
        _model.Advance(first);

        Assert.Same(fallback, _model.Task);
        WmAutomatedTaskBase[] reused = [Flight(), Flight()];
        Assert.Equal([first, skipped], reused);
        Assert.All(reused, task => Assert.True(task is { OnSuccess: null, OnFailure: null, State: Idle }));
        Assert.NotSame(fallback, _model.CreateWaitTask(3));
    }

    [Fact]
    public void A_replaced_flight_does_not_hear_the_arrival_of_another_one()
    {
        var flight = _model.Task = Flight();
        flight.Prepare();
        flight.PerformTask();
        _model.Task = _model.CreateWaitTask(1);
        Assert.Equal(1, _locks);

        // The pool returns the same object, so a listener left from its first use would make the
        // arrival below finish it.
        Assert.Same(flight, Flight());
        _binder.Get<WmCameraReachedDestinationSignal>().Dispatch();
        Assert.False(flight.Finished);
    }

    WmAutomated2dCoordAnimatedTask Flight() => _model.CreateCoordAnimatedTask(1, 2, WmGridPointType.LowerLeft, useCameraOffset: false);
}
