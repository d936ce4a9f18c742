/*
 * Displays one material of a plan in the crafting book from the values it is given; it reads no
 * stocks itself, so the caller must call again when they change.
 */
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>One cost: what the city has, and what is needed.</summary>
public sealed class UiCraftingBookEntryCostEntry : Component
{
    [Authored] public UiIcon m_materialIcon;
    [Authored] public Text m_currentAmountText, m_neededAmountText;
    [Authored] public UiStyleSelector m_currentAmountTextStyle;

    public void UpdateContent(UiResourceType resource, long current, long needed)
    {
        m_materialIcon.Set(resource);
        m_currentAmountText.Value = UiTextTools.FormatTotalResourceAmount(current);
        // Having exactly enough counts as enough: 50 of 50 stays plain.
        m_currentAmountTextStyle.SetType(current < needed ? UiStyleType.Disabled : UiStyleType.None);
        m_neededAmountText.Value = UiTextTools.FormatTotalResourceAmount(needed);
    }
}
