/*
 * Turns the experience still missing into the share already gained and passes it to a bar, which
 * is hidden at zero progress or before summoning.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Widgets.ProgressBars;

namespace Tarvenor.Ui.Widgets.Guardians;

/// <summary>The experience that the guardian has gained towards its next level.</summary>
public sealed class UiGuardianProgressDecorator : UiGuardianDecorator
{
    [Authored] public UiSimpleProgressBar m_xpProgress;

    public override void OnApply(string guardianId, int ownerId)
    {
        long id = Guardians.GetUniqueId(guardianId, ownerId);
        float needed = Guardians.GetRequiredXp(id);
        // With 200 needed and 50 remaining, this is 150 of 200.
        float progress = Share.Of(needed - Guardians.GetRemainingXp(id), needed);
        m_xpProgress.SceneObject.SetActive(progress > 0 && Guardians.GetState(id) != UiGuardianState.NotSummoned);
        m_xpProgress.SetProgress(progress);
    }
}
