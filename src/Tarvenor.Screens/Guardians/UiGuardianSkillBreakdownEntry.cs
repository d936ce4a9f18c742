using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>A row with a piece of gear and the value that it adds.</summary>
public sealed class UiGuardianSkillBreakdownEntry : UiListEntry
{
    [Authored] public Text m_name, m_value;

    public void Show(UiGuardianSkillBreakdownData data)
    {
        m_name.Value = UiTextTools.GetGuardianGearName(data.GroupDefinitionId);
        m_name.Color = Theme.Of(data.Rarity);
        m_value.Value = UiTextTools.FormatModifierValueWithForcedPrefixForZero(
            data.IsAbsolute, data.Value, data.Value, data.UiModifierTarget, shortFormat: true);
    }
}
