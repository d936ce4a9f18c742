/*
 * Passes news of marches on to the view, the model, the dialogs and the camera. OnRegister
 * connects the incoming signals with their handlers, and ListenToNews adds those for hostile
 * marches and loot. Observer flags tell whether the view or the model takes part when a march
 * comes or goes. IsSelected asks the shared selection whether a change concerns the march on the
 * card. A task that wants a march selected learns the outcome from its state, and may be given
 * another follow-up task.
 */
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Cameras;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Tasks;
using static Tarvenor.WorldMap.Tasks.WmAutomatedTaskBase.TaskState;

namespace Tarvenor.WorldMap.Marches;

/// <summary>Connects the view of marches to their model, and keeps card and camera in step with the selected march.</summary>
public sealed partial class WmMarchMediator : WmSceneMediator
{
    [Inject] public WmMarchDataModel Model { get; set; }
    [Inject] public WmMarchView View { get; set; }
    [Inject] public WmAutomatedTaskManagerModel AutomatedTaskManagerModel { get; set; }
    [Inject] public WmViewportModel ViewportModel { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public IAffairMarchDataProvider AffairMarchDataProvider { get; set; }
    [Inject] public WmMarchAddedSignal MarchAddedSignal { get; set; }
    [Inject] public WmMarchUpdatedSignal MarchUpdatedSignal { get; set; }
    [Inject] public WmMarchRemovedSignal MarchRemovedSignal { get; set; }
    [Inject] public WmVisibleRectOnServerChangedSignal VisibleRectOnServerChangedSignal { get; set; }
    [Inject] public MapDataSectorInitializedSignal SectorInitializedSignal { get; set; }
    [Inject] public WmFollowMarchSignal FollowMarchSignal { get; set; }
    [Inject] public WmUnfollowMarchSignal UnfollowMarchSignal { get; set; }
    [Inject] public WmMarchSelectedByAutomatedTaskSignal MarchSelectedByAutomatedTaskSignal { get; set; }
    [Inject] public WmTriggerMarchEntitySelectedSignal TriggerMarchEntitySelectedSignal { get; set; }
    [Inject] public WmSelectedMarchDataChangedSignal SelectedMarchDataChangedSignal { get; set; }
    [Inject] public MapDataClearSelectionSignal MapDataClearSelectionSignal { get; set; }
    [Inject] public WmCameraSetToPlayerControlledSignal CameraSetToPlayerControlledSignal { get; set; }
    [Inject] public WmCameraStartFollowEntitySignal CameraStartFollowEntitySignal { get; set; }
    [Inject] public WmQueueAndRunTaskSignal QueueAndRunTaskSignal { get; set; }

    public override void OnRegister()
    {
        base.OnRegister();
        Listen(MarchAddedSignal, OnMarchAdded);
        Listen(MarchUpdatedSignal, OnMarchUpdated);
        Listen(MarchRemovedSignal, OnMarchRemoved);
        // The signal brings no rectangle, so the current one is read from the model at the moment
        // of the call.
        Listen(VisibleRectOnServerChangedSignal, () => View.OnVisibleServerRectChanged(ViewportModel.VisibleRectOnServer));
        Listen(SectorInitializedSignal, _ => View.OnSectorInitialized());
        Listen(FollowMarchSignal, OnFollowMarch);
        Listen(UnfollowMarchSignal, OnUnfollowMarch);
        Listen(MarchSelectedByAutomatedTaskSignal, OnMarchSelectedByAutomatedTask);
        Listen(TriggerMarchEntitySelectedSignal, _ => SelectedMarchDataChangedSignal.Dispatch());
        ListenToNews();
    }

    /// <summary>
    /// The id counts only while the selection is a march; with anything else selected, or nothing,
    /// the answer is false.
    /// </summary>
    bool IsSelected(MapDataMarch march) =>
        SelectionModel is { EntitySelected: true, SelectedWmEntityType: WmEntityType.March } && SelectionModel.SelectedMarch == march.Id;

    void OnMarchAdded(MapDataMarch march, int observers)
    {
        // The view draws the march only if it is addressed; an addition without that flag changes
        // nothing here.
        if (observers.Includes(WmEntityObservers.View)) View.AddMarch(march);
    }

    void OnMarchUpdated(MapDataMarch march)
    {
        if (IsSelected(march)) SelectedMarchDataChangedSignal.Dispatch();
    }

    void OnMarchRemoved(MapDataMarch march, int observers)
    {
        // Asked before anything is removed, so that nothing set off by the removal can change the
        // answer.
        bool wasSelected = IsSelected(march);
        if (observers.Includes(WmEntityObservers.View)) View.RemoveMarch(march.Id);
        // With the View flag alone the drawing goes but the march stays in the model, as a redraw
        // needs it.
        if (observers.Includes(WmEntityObservers.Model)) Model.RemoveElement(march.Id);
        if (!wasSelected) return;
        MapDataClearSelectionSignal.Dispatch();
        UiView.DialogManager?.CloseCurrent(DialogType.MarchInfo);
        // Closing alone could leave the card in the history, from where a step back would lead to
        // it again.
        UiView.DialogManager?.RemoveDialogFromHistory(DialogType.MarchInfo);
        CameraSetToPlayerControlledSignal.Dispatch();
    }

    void OnFollowMarch(MapDataMarch march)
    {
        // A marker that is vanishing or gone is not followed, as the camera would hang on to
        // something unseen. Other kinds of runner pass this test.
        if (View.GetMarchMarker(march.Id) is not { } runner || runner is WmMarchMarker { ClosingOrInvisible: true }) return;
        // Brings the progress up to date first, so that the camera does not set out for the place
        // of an earlier frame.
        runner.UpdatePosition();
        QueueAndRunTaskSignal.Dispatch(AutomatedTaskManagerModel.CreateOpenDialogTask(DialogType.MarchInfo));
        CameraStartFollowEntitySignal.Dispatch(runner, true);
    }

    void OnUnfollowMarch(MapDataMarch march)
    {
        if (View.GetMarchMarker(march.Id) == null) return;
        QueueAndRunTaskSignal.Dispatch(AutomatedTaskManagerModel.CreateCloseDialogTask(DialogType.MarchInfo));
    }

    /// <summary>A march that cannot be selected sends the camera to the place where it matters instead.</summary>
    void OnMarchSelectedByAutomatedTask(WmAutomatedTaskBase task, long marchId)
    {
        if (View.GetMarchMarker(marchId) != null)
        {
            // Set before the dispatch, so that listeners to the selection already find the task
            // finished.
            task.State = FinishedSuccessful;
            TriggerMarchEntitySelectedSignal.Dispatch(marchId);
        }
        else if (View.IsMarchOutOfSight(marchId)) task.State = FinishedWithFailure;
        else if (View.IsMarchWaiting(marchId)) task.State = WaitingForExternalStateChange;
        else if (Model.GetMarch(marchId) is not { } march) task.State = FinishedWithFailure;
        else if (march.Type == WmMarchType.Occupier)
        {
            // Any other target type, even an unknown one, counts as a farming ground.
            bool isInMine = AffairMarchDataProvider.GetTargetType(marchId) == WmEntityType.AllianceBuilding;
            // The old follow-up is released before its reference is overwritten. The new one is in
            // place before the state changes, so whoever reacts to the finished task finds it.
            AutomatedTaskManagerModel.ReleaseTasks(task.OnSuccess);
            task.OnSuccess = AutomatedTaskManagerModel.CreateJumpToEntityAndSelectInstantlySequence(
                march.Target.x, march.Target.y, WmGridPointType.LowerLeft, isInMine ? WmEntityType.AllianceBuilding : WmEntityType.FarmingGround);
            task.State = FinishedSuccessful;
        }
        else
        {
            // A returning army matters where it fought, which is now its origin: on the way home
            // from (40, 12) to (10, 10) the camera goes to (40, 12). Other marches lead to their
            // target.
            var place = Model.IsReturningFighterMarch(march) ? march.Origin : march.Target;
            AutomatedTaskManagerModel.ReleaseTasks(task.OnFailure);
            task.OnFailure = AutomatedTaskManagerModel.CreateCoordTask(
                place.x, place.y, WmGridPointType.LowerLeft, useCameraOffset: false, keepCameraDistance: false);
            // The march itself was not selected, so the task fails, and the move of the camera
            // hangs on OnFailure.
            task.State = FinishedWithFailure;
        }
    }
}
