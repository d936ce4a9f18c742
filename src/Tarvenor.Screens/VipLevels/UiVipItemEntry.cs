using Tarvenor.Ui.Screens.Inventories;

namespace Tarvenor.Ui.Screens.VipLevels;

/// <summary>An item for VIPs. Its amount flies to the player's portrait when it has been used.</summary>
public sealed class UiVipItemEntry : UiInventoryItemEntry
{
    [Authored] public Transform m_flyAnimTarget;

    protected override void StartResourceAddedEffect(string item) => m_icon.m_icon.AnimateToArbitrary(m_flyAnimTarget, m_icon.m_itemCount?.Transform);
}
