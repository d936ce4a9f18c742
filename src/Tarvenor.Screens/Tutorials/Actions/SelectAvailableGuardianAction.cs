using System.Collections;
using Tarvenor.Services;
using Tarvenor.Tutorial;
using Tarvenor.Ui.Screens.GuardianStages;

namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// <summary>Selects the guardian in parameter 0 when the guardian dialog opens, or another one if the player does not have it.</summary>
public sealed class SelectAvailableGuardianAction : ITutorialAction
{
    string m_guardianId = "";
    Routine? m_selecting;

    [Inject] public ICoroutineService RoutineRunner { get; set; }
    [Inject] public TutorialModel TutorialModel { get; set; }

    public void PerformAction(TutorialView view, Resp.TutorialAction action)
    {
        m_guardianId = action.Text(0).ToUpperInvariant();
        RoutineRunner.StopCoroutine(m_selecting);
        m_selecting = RoutineRunner.StartCoroutine(SelectGuardianWhenViewIsInitialized(view));
    }

    /// <summary>The dialog may be opened by a later step. If the tutorial ends first, the player selects a guardian himself.</summary>
    IEnumerator SelectGuardianWhenViewIsInitialized(TutorialView view)
    {
        while (TutorialModel.IsTutorialActive())
        {
            if (view.GetCurrentDialog()?.GetInChildren<GuardianView>() is { IsInitialized: true } guardianView)
            {
                guardianView.SelectAvailableGuardian(m_guardianId);
                yield break;
            }
            yield return null;
        }
    }
}
