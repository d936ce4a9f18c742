using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Gear;

/// <summary>The icon of gear that cannot be used: only its picture and its tier.</summary>
public sealed class DisabledGearIconComponent : Component
{
    GuardianGearAsyncSprite? m_imageAsyncLoader;

    [Authored] public Image m_image;
    [Authored] public Text m_tierNumber;

    public void UpdateContent(UiGuardianGearSlot slot, UiRarity rarity, UiTier tier)
    {
        GuardianGearGfxManager.SetCraftingBookGearSprite(ref m_imageAsyncLoader, slot, rarity, m_image);
        m_tierNumber.Value = UiTextTools.GetTierAsRomanNumerals(tier);
    }
}
