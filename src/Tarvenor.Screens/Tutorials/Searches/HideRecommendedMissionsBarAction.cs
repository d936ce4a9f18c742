/*
 * Uses the search of SearchingAction to wait for the mission overlay, and hides it in the same
 * call that finds it. The finish signal shows it again.
 */
using Tarvenor.Ui.Hud.Missions;

namespace Tarvenor.Ui.Screens.Tutorials.Searches;

/// <summary>Hides the recommended mission until the step ends, because the tutorial gives the instructions.</summary>
public sealed class HideRecommendedMissionsBarAction : SearchingAction
{
    UiNextMissionOverlay? m_recommendedMissionsBar;

    public override void PerformAction(TutorialView view, Resp.TutorialAction action)
    {
        TutorialFinishAllActionsSignal.AddOnce(ResetRecommendedMissionBar);
        base.PerformAction(view, action);
    }

    protected override SceneObject? SearchElement(TutorialView view, Resp.TutorialAction action)
    {
        m_recommendedMissionsBar = view.NextMissionOverlay;
        // The search ends with the first result that is not null, so the flag is not set again in
        // later frames.
        m_recommendedMissionsBar?.IsHidden = true;
        return m_recommendedMissionsBar?.SceneObject;
    }

    /// <summary>
    /// If the overlay never appeared, the field is still null and nothing is changed.
    /// </summary>
    void ResetRecommendedMissionBar() => m_recommendedMissionsBar.OrNone()?.IsHidden = false;
}
