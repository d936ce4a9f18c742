/*
 * Decides when a block that has requirements may begin. `OnCurrentBlockChanged` ends what ran
 * before and either starts the block at once or listens to three signals that hint at an idle
 * player. Each of them leads to a check at the end of the frame, which calls `StartBlock` or
 * leaves the listeners in place for the next signal.
 */
using System.Collections;
using Tarvenor.Services;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Tutorials;

/// <summary>Blocks with requirements wait until the player is idle: in the city, with no dialog open except that of a building.</summary>
public sealed partial class TutorialController
{
    /// <summary>These blocks may also start on the world map.</summary>
    const string PALACE_LEVEL_BLOCK = "TUTO_BLOCK_PALACE_LVL";

    static readonly WaitEndOfFrame s_waitForEndOfFrame = new();

    Routine? m_checkRequirementsCo;

    [Inject] public ICoroutineService RoutineRunner { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public UiAllDialogsClosedSignal UiAllDialogsClosedSignal { get; set; }
    [Inject] public UiGameObjectDeselectedSignal ScenodeDeselectedSignal { get; set; }

    bool IsCameraZoomedIn => SelectionModel.IsValidSlot
        && UiView.DialogManager?.GetCurrentDialogType() is DialogType.Upgrade or DialogType.Upgrading or DialogType.ProductionInfo or DialogType.Info;

    bool CheckBlockRequirements =>
        (ApplicationModel.InsideCity || TutorialModel.CurrentBlock?.id.StartsWith(PALACE_LEVEL_BLOCK, StringComparison.Ordinal) == true)
        && (UiView.DialogManager is not { HasOpenDialogs: true } || IsCameraZoomedIn)
        && !ApplicationModel.InSceneTransition;

    /// <summary>The requirements themselves are not evaluated: if there are any, the player has to be idle.</summary>
    void OnCurrentBlockChanged()
    {
        StopWaitingForRequirements();
        // Otherwise `OnFrame` could start a step of the new block before its requirements are
        // checked.
        m_isStepDue = false;
        AbandonStep();
        // Has to follow `AbandonStep`, which dispatches true when it ends a running step.
        UiTutorialActiveSignal.Dispatch(false);
        // Also true without a current block, in which case `StartBlock` returns without starting
        // anything.
        if (TutorialModel.CurrentBlock is not { requirements.Count: > 0 })
        {
            StartBlock();
            return;
        }
        SceneSwitchedSignal.AddListener(OnRequirementsChanged);
        UiAllDialogsClosedSignal.AddListener(OnRequirementsChanged);
        ScenodeDeselectedSignal.AddListener(OnScenodeDeselected);
        OnRequirementsChanged();
    }

    void OnScenodeDeselected(SceneObject? deselected) => OnRequirementsChanged();

    /// <summary>
    /// Several signals in one frame share one check, because the field stays set until the routine
    /// resumes.
    /// </summary>
    void OnRequirementsChanged() => m_checkRequirementsCo ??= RoutineRunner.StartCoroutine(CheckBlockRequirementAtEndOfFrame());

    IEnumerator CheckBlockRequirementAtEndOfFrame()
    {
        yield return s_waitForEndOfFrame;
        // Cleared before `StartBlock`, whose call of `StopWaitingForRequirements` would otherwise
        // stop the routine that is just running. It also lets the next signal start a new check if
        // this one fails.
        m_checkRequirementsCo = null;
        if (CheckBlockRequirements) StartBlock();
    }

    void StopWaitingForRequirements()
    {
        RoutineRunner.StopCoroutine(m_checkRequirementsCo);
        m_checkRequirementsCo = null;
        SceneSwitchedSignal.RemoveListener(OnRequirementsChanged);
        UiAllDialogsClosedSignal.RemoveListener(OnRequirementsChanged);
        ScenodeDeselectedSignal.RemoveListener(OnScenodeDeselected);
    }
}
