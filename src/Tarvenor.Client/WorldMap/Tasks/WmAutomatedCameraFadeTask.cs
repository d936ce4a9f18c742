/*
 * Starts the fade in Prepare instead of PerformTask and ends through the callback handed to the
 * fade, so the calls per frame have nothing to do.
 */
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.WorldMap.Tasks;

/// <summary>Fades the screen in or out.</summary>
public sealed class WmAutomatedCameraFadeTask() : WmAutomatedTaskBase(WmAutomatedTaskType.WmAutomatedCameraFadeTask)
{
    bool m_fadeIn;
    bool m_abortRunningFade;

    public void Initialize(bool fadeIn, bool abortRunningFade)
    {
        m_fadeIn = fadeIn;
        m_abortRunningFade = abortRunningFade;
    }

    public override void Prepare()
    {
        // Sets the state to Running first, because SucceedIfInProgress ignores a callback while
        // the task is not in progress.
        base.Prepare();
        if (!m_abortRunningFade && UiManager.IsCameraFadePlaying) Fail();       // a refused fade never calls back
        else if (m_fadeIn) UiView.UiManager.FadeIn(SucceedIfInProgress, m_abortRunningFade);
        else UiView.UiManager.FadeOut(SucceedIfInProgress, m_abortRunningFade);
    }

    public override void PerformTask() { }
}
