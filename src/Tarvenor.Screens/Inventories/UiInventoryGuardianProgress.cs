using Tarvenor.Ui.Screens.Guardians;

namespace Tarvenor.Ui.Screens.Inventories;

/// Shows the guardian that will receive experience or material.
public sealed class UiInventoryGuardianProgress : UiSelectedGuardianInfo
{
    /// The sections of the two panels.
    [Authored] public SceneObject m_progressXP, m_progressResource;
    /// Shows the power, for summoned guardians only.
    [Authored] public SceneObject m_statArea;

    public override bool ShouldShow() => Enabled;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        bool givesExperience = Data.StateModel.InventoryContext == UiInventoryContext.GuardianXp;
        m_progressXP.SetActive(givesExperience);
        m_progressResource.SetActive(!givesExperience);
        m_statArea.SetActive(Guardians.GetEvolution(UniqueId) >= 0);
    }
}
