/*
 * Shows one gear slot as an icon and a name, while selection changes only the style of the text.
 */
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Gear;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>One tab of the crafting book.</summary>
public sealed class CraftingBookSlotEntry : UiListEntry
{
    [Authored] public Image m_icon;
    [Authored] public Text m_text;
    [Authored] public UiSkin m_textSkin;
    [Authored] public UiTextStyle m_textStyleDefault, m_textStyleSelected;

    /// <summary>
    /// Leaves the text style alone, so a selected tab stays marked when the list sets its slot
    /// again.
    /// </summary>
    public void SetType(UiGuardianGearSlot slot)
    {
        m_icon.Sprite = GuardianGearGfxManager.GetCraftingBookSlotSprite(slot);
        m_text.Value = UiTextTools.GetGuardianGearSlotName(slot);
    }

    protected override void OnSelectedStateChanged(bool selected) => m_textSkin.SetStyle(selected ? m_textStyleSelected : m_textStyleDefault);
}
