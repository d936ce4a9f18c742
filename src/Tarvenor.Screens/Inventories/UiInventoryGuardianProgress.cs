using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Guardians;

namespace Tarvenor.Ui.Screens.Inventories;

/// The guardian that the inventory is open for, with its experience or its material.
public sealed class UiInventoryGuardianProgress : UiSelectedGuardianInfo
{
    /// Each holds a panel.
    [Authored] public SceneObject m_progressXP, m_progressResource;
    /// The power, which only a summoned guardian has.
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
