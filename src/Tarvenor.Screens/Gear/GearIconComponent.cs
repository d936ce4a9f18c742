/*
 * Paints the layers of a gear icon. The short UpdateContent only unpacks a definition and passes
 * it to the long one, which does the work, so a caller without a definition gets the same icon
 * from separate values. The loader is kept between calls, so an update reuses it.
 */
using Tarvenor.Model.Gear;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Effects;

namespace Tarvenor.Ui.Screens.Gear;

/// <summary>The icon of a piece of gear or of its plan. The background shows the category, the border the rarity, and a numeral the tier.</summary>
public sealed class GearIconComponent : Component
{
    GuardianGearAsyncSprite? m_imageAsyncLoader;

    [Authored] public Image m_image;
    [Authored] public UiSkin m_borderSkin, m_tierNumberSkin;
    [Authored] public Text m_tierNumber;
    [Authored] public UiGradientColorModifier m_background;
    [Authored] public SceneObject? m_lockDecoration;

    public void UpdateContent(GuardianGearDefinitionData plan, bool isLocked) =>
        UpdateContent(plan.Slot, plan.Rarity, plan.Category, plan.Tier, isLocked, plan.ModifierRanges);

    public void UpdateContent(UiGuardianGearSlot slot, UiRarity rarity, UiGuardianGearCategory category, UiTier tier, bool isLocked,
        GuardianGearDefinitionData.ModifierRange[] modifierRanges)
    {
        GuardianGearGfxManager.SetCraftingBookGearSprite(ref m_imageAsyncLoader, slot, rarity, m_image);
        m_borderSkin.SetStyle(GuardianGearGfxManager.GetGuardianGearRarityGradientStyle(rarity));
        (m_background.m_colorTop, m_background.m_colorBottom) = GuardianGearGfxManager.GetGuardianGearIconBackgroundColors(category);
        // Comes after both colours are set, so that the redraw uses the new pair.
        m_background.NotifyDirty();
        // Only the first range decides the tint: with FoodProduction before ArmySpeed, the picture
        // gets the food tint. An empty or null array gives white.
        m_image.Color = modifierRanges is [var first, ..] ? GuardianGearGfxManager.GetGuardianGearIconAttributesColors(first.ModifierTarget) : Color.White;
        m_tierNumber.Value = UiTextTools.GetTierAsRomanNumerals(tier);
        m_tierNumberSkin.SetStyle(GuardianGearGfxManager.GetGuardianGearRarityTierFontStyle(rarity));
        m_lockDecoration?.SetActive(isLocked);
    }
}
