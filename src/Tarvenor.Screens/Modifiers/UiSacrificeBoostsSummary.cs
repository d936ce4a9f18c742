using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Modifiers;

/// Shows how long the boosts of a sacrificed guardian last, or that there are none.
// STAND-IN(guardians): one row for each boost, with the guardian that gave it.
public sealed class UiSacrificeBoostsSummary : UiServerDrivenView
{
    [Authored] public UiModifiersProgress m_progress;
    [Authored] public SceneObject m_none;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        bool isActive = Data.ModifierDataProvider.IsUnexpiredSacrificeBoostAvailable();
        m_none.SetActive(!isActive);
        m_progress.SceneObject.SetActive(isActive);
        m_progress.ExpiresAt = Data.ModifierDataProvider.GetSacrificeBoostFinishedTime();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.ModifiersData);
    }
}
