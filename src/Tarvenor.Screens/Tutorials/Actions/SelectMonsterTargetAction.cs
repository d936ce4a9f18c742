/*
 * Works in two stages, each of which hands a camera task to the task manager. If the player's city
 * is outside the visible rectangle, the first task goes there and the search starts at the next
 * viewport update; otherwise it starts at once. The search asks for the closest monster of the
 * lowest level, and either jumps to it or waits for another viewport update. Both callbacks are
 * one-shot, and the finish signal removes whichever is still pending.
 */
using Tarvenor.Services.Trackers;
using Tarvenor.Tutorial;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Tasks;

namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// <summary>Moves the camera to a weak beast near the city and selects it. If there is none, searches again whenever more of the map has been loaded.</summary>
public sealed class SelectMonsterTargetAction : ITutorialAction
{
    [Inject] public WmMonsterDataModel WmMonsterDataModel { get; set; }
    [Inject] public WmAutomatedTaskManagerModel WmAutomatedTaskManagerModel { get; set; }
    [Inject] public WmRunAutomatedTasksSignal AutomatedTasksSignal { get; set; }
    [Inject] public WmViewportUpdatedSignal WmViewportUpdatedSignal { get; set; }
    [Inject] public WmViewportModel ViewportModel { get; set; }
    [Inject] public ICityDataProvider CityDataProvider { get; set; }
    [Inject] public TutorialFinishAllActionsSignal TutorialFinishAllActionsSignal { get; set; }

    public void PerformAction(TutorialView view, Resp.TutorialAction action)
    {
        TutorialFinishAllActionsSignal.AddOnce(RemoveListeners);
        var city = CityDataProvider.PlayerCityPosition;
        if (ViewportModel.VisibleRectOnServer.Intersects(city))
        {
            ScrollToValidMapTarget();
            return;
        }
        // Registered before the task is started, so that a viewport update which the task causes
        // at once is not missed.
        WmViewportUpdatedSignal.AddOnce(ScrollToValidMapTarget);
        Run(WmAutomatedTaskManagerModel.CreateCoordTask(city.x, city.y, WmGridPointType.LowerLeft, useCameraOffset: false, keepCameraDistance: false));
    }

    void ScrollToValidMapTarget()
    {
        var city = CityDataProvider.PlayerCityPosition;
        if (WmMonsterDataModel.GetClosestLowestLevelMonster(city.x, city.y) is not { } monster)
        {
            LuminaAnswers.LogTutorialFoundValidMapTarget($"{WmEntityType.None}");
            // AddOnce is used up by one update, so each failed search registers again. This goes
            // on until a monster is found or the finish signal arrives.
            WmViewportUpdatedSignal.AddOnce(RetryAfterViewPortUpdate);
            return;
        }
        LuminaAnswers.LogTutorialFoundValidMapTarget($"{WmEntityType.Monster}");
        Run(WmAutomatedTaskManagerModel.CreateJumpToEntityAndSelectAnimatedSequence(
            monster.Position.x, monster.Position.y, WmGridPointType.LowerLeft, WmEntityType.Monster));
    }

    void RetryAfterViewPortUpdate()
    {
        LuminaAnswers.LogTutorialFoundValidMapTarget("Retry Search");
        ScrollToValidMapTarget();
    }

    void RemoveListeners()
    {
        // Which of the two is pending depends on the stage reached, so both are removed.
        WmViewportUpdatedSignal.RemoveListener(RetryAfterViewPortUpdate);
        WmViewportUpdatedSignal.RemoveListener(ScrollToValidMapTarget);
    }

    void Run(WmAutomatedTaskBase task)
    {
        // The signal carries no argument, so the task must be in the model before the dispatch.
        WmAutomatedTaskManagerModel.Task = task;
        AutomatedTasksSignal.Dispatch();
    }
}
