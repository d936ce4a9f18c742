/*
 * Fills the grey header from a gear definition. The bound text comes from
 * GearHeaderComponent.GetBoundText, so both headers word it alike, and an id of 0 gives the text
 * for unbound gear.
 */
using Tarvenor.Model.Gear;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Gear;

/// <summary>A piece of gear that cannot be used, in grey.</summary>
public sealed class DisabledGearHeaderComponent : UiView
{
    [Authored] public Text m_name, m_boundToGuardian;
    [Authored] public DisabledGearIconComponent m_icon;

    public void UpdateContent(long uniqueGuardianId, GuardianGearDefinitionData gear)
    {
        m_name.Value = UiTextTools.GetGuardianGearName(gear.GroupId);
        m_boundToGuardian.Value = GearHeaderComponent.GetBoundText(uniqueGuardianId);
        m_icon.UpdateContent(gear.Slot, gear.Rarity, gear.Tier);
    }
}
