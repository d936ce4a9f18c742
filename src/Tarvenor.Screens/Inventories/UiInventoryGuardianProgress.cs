using Tarvenor.Ui.Screens.Guardians;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>Shows the guardian that will receive experience or material.</summary>
public sealed class UiInventoryGuardianProgress : UiSelectedGuardianInfo
{
    /// <summary>The sections of the two panels.</summary>
    [Authored] public SceneObject m_progressXP, m_progressResource;
    /// <summary>Shows the power, for summoned guardians only.</summary>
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
