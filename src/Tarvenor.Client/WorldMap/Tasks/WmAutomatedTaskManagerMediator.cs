/*
 * Links the signals of the map to the model, which holds the chain, and to the view, which is
 * given the task to start with. A run request starts the stored chain or makes up a jump to the
 * player's city, and a queued task starts a run only if there was no chain. A cancel hangs the new
 * sequence on the running task as its cancel path. When the chain ends, model and view are cleared
 * and the camera input is unlocked.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Model.Cities;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Tasks;

/// <summary>Starts, queues, cancels and ends chains of automated tasks as the signals ask.</summary>
public sealed class WmAutomatedTaskManagerMediator : TvMediator
{
    /// <summary>
    /// Lets the first run request jump to the city even where scenes stay loaded.
    /// </summary>
    bool m_firstStart = true;

    [Inject] public WmAutomatedTaskManagerModel Model { get; set; }
    [Inject] public WmAutomatedTaskManagerView View { get; set; }
    [Inject] public PlayerCityModel PlayerCityModel { get; set; }
    [Inject] public WmRunAutomatedTasksSignal RunSignal { get; set; }
    [Inject] public WmQueueAndRunTaskSignal QueueAndRunSignal { get; set; }
    [Inject] public WmCancelAutomatedTasksSignal CancelSignal { get; set; }
    [Inject] public WmAutomatedTasksCancelAllInstantlySignal CancelAllSignal { get; set; }
    [Inject] public WmTriggerJumpToPlayerCityAnimatedSignal JumpToCitySignal { get; set; }
    [Inject] public WmTriggerJumpAndSelectPlayerCityAnimatedSignal JumpToCityAndSelectSignal { get; set; }
    [Inject] public WmAutomatedTaskFinishedSignal TaskFinishedSignal { get; set; }
    [Inject] public WmAutomatedTasksFinishedSignal TasksFinishedSignal { get; set; }
    [Inject] public WmViewportUpdatedSignal ViewportUpdatedSignal { get; set; }
    [Inject] public WmUnlockCameraInputSignal UnlockCameraInputSignal { get; set; }

    public override void OnRegister()
    {
        base.OnRegister();
        RunSignal.AddListener(OnRunAutomatedTasks);
        QueueAndRunSignal.AddListener(OnQueueAndRunTask);
        CancelSignal.AddListener(OnCancelAutomatedTasks);
        // Shares the handler of a normal end: it clears the chain without calling Cancel on the
        // running task, so no cancel sequence is put in place.
        CancelAllSignal.AddListener(OnAutomatedTasksFinished);
        JumpToCitySignal.AddListener(OnJumpToPlayerCity);
        JumpToCityAndSelectSignal.AddListener(OnJumpToPlayerCityAndSelect);
        TaskFinishedSignal.AddListener(Model.Advance);
        TasksFinishedSignal.AddListener(OnAutomatedTasksFinished);
        ViewportUpdatedSignal.AddListener(View.OnViewportUpdated);
    }

    public override void OnRemove()
    {
        RunSignal.RemoveListener(OnRunAutomatedTasks);
        QueueAndRunSignal.RemoveListener(OnQueueAndRunTask);
        CancelSignal.RemoveListener(OnCancelAutomatedTasks);
        CancelAllSignal.RemoveListener(OnAutomatedTasksFinished);
        JumpToCitySignal.RemoveListener(OnJumpToPlayerCity);
        JumpToCityAndSelectSignal.RemoveListener(OnJumpToPlayerCityAndSelect);
        TaskFinishedSignal.RemoveListener(Model.Advance);
        TasksFinishedSignal.RemoveListener(OnAutomatedTasksFinished);
        ViewportUpdatedSignal.RemoveListener(View.OnViewportUpdated);
        Model.Clear();
        View.Clear();
        base.OnRemove();
    }

    /// <summary>Without a chain the visit starts at the player's city; a map that stayed loaded keeps the place where he left it.</summary>
    void OnRunAutomatedTasks()
    {
        // With additive scenes and no chain, the first request goes on to the city and the second
        // returns here; a request with a chain goes on each time.
        if (!Model.HasTask && !m_firstStart && ApplicationModel.LoadScenesAdditive) return;
        var city = PlayerCityModel.Coordinates;
        Model.Task ??= Model.CreateCoordTask(city.x, city.y, WmGridPointType.LowerLeft, useCameraOffset: false, keepCameraDistance: false);
        m_firstStart = false;
        View.Initialize(Model.Task);
    }

    void OnQueueAndRunTask(WmAutomatedTaskBase task)
    {
        // Read before queuing, since the new task itself would count afterwards. A chain under way
        // gets no second start and comes to the queued task in its turn.
        var wasIdle = !Model.HasTask;
        Model.QueueTask(task);
        if (wasIdle) OnRunAutomatedTasks();
    }

    void OnCancelAutomatedTasks(WmAutomatedTaskBase? cancelSequence)
    {
        if (Model.Task is { } running)
        {
            // Released before the reference is overwritten, because nothing would lead to the old
            // cancel path afterwards.
            Model.ReleaseTasks(running.OnCancel);
            // Set before Cancel, because a cancelled task's NextTask is its OnCancel; with null
            // the chain has nowhere to go on.
            running.OnCancel = cancelSequence;
            running.Cancel();
        }
        else if (cancelSequence != null) OnQueueAndRunTask(cancelSequence);
    }

    void OnAutomatedTasksFinished()
    {
        Model.Clear();
        View.Clear();
        UnlockCameraInputSignal.Dispatch();
    }

    void OnJumpToPlayerCity()
    {
        var city = PlayerCityModel.Coordinates;
        // Goes through the cancel handler so that a running chain is replaced and not just
        // followed; on an idle map the same call queues and starts the jump.
        OnCancelAutomatedTasks(Model.CreateJumpToEntityAnimatedSequence(city.x, city.y, WmGridPointType.LowerLeft, WmEntityType.City));
    }

    void OnJumpToPlayerCityAndSelect()
    {
        var city = PlayerCityModel.Coordinates;
        OnCancelAutomatedTasks(Model.CreateJumpToEntityAndSelectAnimatedSequence(city.x, city.y, WmGridPointType.LowerLeft, WmEntityType.City));
    }
}
