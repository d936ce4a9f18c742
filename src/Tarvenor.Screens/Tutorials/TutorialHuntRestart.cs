/*
 * Watches two map signals while the block of the hunt runs and checks whether the selected beast
 * is still there. If the map data has no living beast at that position, it asks the server for its
 * proposals and compares the first one with the selection. A different proposal, or none, sends
 * the block back to a step of the hunt and opens the dialog that goes with it.
 * `TutorialController` calls `Add` and `Remove` when it is registered and removed.
 */
using System.Collections;
using Tarvenor.Core;
using Tarvenor.Model.Watchtowers;
using Tarvenor.Net;
using Tarvenor.Services;
using Tarvenor.Tutorial;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.WorldMap.Data;
using static Tarvenor.Model.Watchtowers.WatchtowerService;

namespace Tarvenor.Ui.Screens.Tutorials;

/// <summary>During the onboarding, selects another beast if another player has killed the selected one.</summary>
public sealed class TutorialHuntRestart
{
    /// <summary>
    /// Marks a missing selection and also a missing target. The two cannot be confused later,
    /// because `OnMapDataCleared` turns away a selection of (-1, -1) before it asks.
    /// </summary>
    static readonly IntVector2 s_none = new(-1, -1);

    TutorialView m_view = null!;
    /// <summary>
    /// True from the request until its answer or failure, so that signals in between do not send a
    /// second one.
    /// </summary>
    bool m_isAsking;

    [Inject] public ICoroutineService RoutineRunner { get; set; }
    [Inject] public TutorialModel TutorialModel { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public IDynamicMapDataProvider DynamicMapDataProvider { get; set; }
    [Inject] public IWatchtowerDataProvider WatchtowerDataProvider { get; set; }
    [Inject] public IWatchtowerService WatchtowerService { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }
    [Inject] public MapDataClearSelectionSignal MapDataClearSelectionSignal { get; set; }
    [Inject] public WmMonstersChangedSignal WmMonstersChangedSignal { get; set; }

    /// <summary>False in the other blocks of the onboarding, where a beast that dies is none of the player's business.</summary>
    bool IsHunting => TutorialModel.CurrentBlock?.steps.Exists(step => step.id == TutorialStepNames.HUNT_GOTO_HUNT) == true;

    static DialogType OpenDialog => TutorialView.DialogManager?.GetCurrentDialogType() ?? DialogType.Invalid;

    public void Add(TutorialView view)
    {
        m_view = view;
        MapDataClearSelectionSignal.AddListener(OnMapDataCleared);
        WmMonstersChangedSignal.AddListener(OnMapDataCleared);
    }

    public void Remove()
    {
        MapDataClearSelectionSignal.RemoveListener(OnMapDataCleared);
        WmMonstersChangedSignal.RemoveListener(OnMapDataCleared);
    }

    /// <summary>Reads the selection at once, because it is cleared right after this signal.</summary>
    void OnMapDataCleared()
    {
        var (position, dialog) = (SelectionModel.SelectedMapPosition, OpenDialog);
        if (!IsHunting || m_isAsking || position == s_none) return;
        if (dialog is not (DialogType.Monster or DialogType.Watchtower or DialogType.MarchSetup)) return;
        // A beast missing from the map data counts like a dead one, since null does not match the
        // pattern. It may be missing only because the data was cleared, so the server is asked
        // before anything restarts.
        if (DynamicMapDataProvider.GetMonster(position) is { IsDead: false }) return;
        m_isAsking = true;
        AnswerWatch.Run<Resp.Propositions>(SERVICE_NAME, METHOD_HUNT, () => WatchtowerService.GetList(WmEntityType.Monster),
            _ => RestartStepIfMonsterDead(position, dialog), _ => m_isAsking = false);
    }

    void RestartStepIfMonsterDead(IntVector2 position, DialogType dialog)
    {
        m_isAsking = false;
        // By the time of the answer the view may be gone or another block may run. `IsHunting`
        // also ensures that `CurrentBlock` is not null below.
        if (!m_view.Exists() || !IsHunting) return;
        var block = TutorialModel.CurrentBlock!;
        bool hasTarget = WatchtowerDataProvider.GetEntry(WmEntityType.Monster, 0, out var entry);
        var target = hasTarget ? entry.coordinate : s_none;
        // With (12, 7) selected, a first proposal at (12, 7) means that the beast is still on
        // offer and nothing changes, while (15, 9) restarts the hunt. Without a proposal the
        // target is (-1, -1), which restarts it too.
        if (position == target) return;
        ResetTutorialStep();
        // The army setup is reopened for the new target. From the other dialogs, or without a
        // target, the player goes back to the watchtower.
        if (dialog == DialogType.MarchSetup && hasTarget) ResetMonsterAttackSetup(block, target);
        else RoutineRunner.StartCoroutine(DelayedRestartHuntStep(block));
    }

    void ResetTutorialStep()
    {
        m_view.EndActions();
        TutorialView.DialogManager?.CloseAll(immediate: false);
        SelectionModel.SelectedWatchtowerMode = WmEntityType.Monster;
    }

    /// <summary>
    /// The block is passed in and not read again after the frame, so the step is set in the block
    /// whose hunt was interrupted.
    /// </summary>
    IEnumerator DelayedRestartHuntStep(Resp.TutorialBlock block)
    {
        yield return null;
        m_view.OpenScreen(DialogType.Watchtower);
        TutorialModel.SetCurrentBlockImmediate(block.id, TutorialStepNames.HUNT_GOTO_HUNT, insertCurrentBlock: true);
    }

    void ResetMonsterAttackSetup(Resp.TutorialBlock block, IntVector2 monster)
    {
        SelectionModel.UpdateSelectedCoordinates(monster, WmEntityType.Monster);
        TutorialModel.SetCurrentBlockImmediate(block.id, TutorialStepNames.HUNT_SELECT_GUARDIAN, insertCurrentBlock: false);
        m_view.OpenScreen(DialogType.MarchSetup);
    }
}
