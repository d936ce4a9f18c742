using Tarvenor.Model.Gear;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Gear;

/// <summary>The card of a piece of gear: what it is, its bonuses and its power. `GearParts.GearInfo` builds one.</summary>
public sealed class GearInfoComponent : Component
{
    [Authored] public GearHeaderComponent m_header;
    [Authored] public GearInfoModifierListComponent m_modifierList;
    [Authored] public Text m_power;
    [Authored] public Graphic[] m_rarityBackgrounds = [], m_rarityDecorations = [];
    [Authored] public UiStyleSwitcher m_powerRatingSwitcher;

    /// <param name="uniqueGuardianId">The guardian that the label names; 0 for an unbound piece.</param>
    public void UpdateContent(IReadOnlyList<GuardianGearModifier> modifiers, long uniqueGuardianId, GuardianGearDefinitionData gear, bool showBoundState)
    {
        m_header.UpdateContent(uniqueGuardianId, gear, isLocked: false, showBoundState);
        m_modifierList.SetContent(modifiers);
        m_power.Value = UiTextTools.FormatResourceValue(gear.EquipPower);
        Dye(m_rarityDecorations, GuardianGearGfxManager.GetCraftingGearRarityColor(gear.Rarity));
        Dye(m_rarityBackgrounds, GuardianGearGfxManager.GetCraftingGearRarityBackgroundColor(gear.Rarity));
    }

    /// <summary>Sets one rating for each bonus, in order. Bonuses beyond the end of the list keep their rating.</summary>
    public void SetModifierRatings(IReadOnlyList<UIRating> ratings)
    {
        for (int i = 0; i < ratings.Count && i < m_modifierList.GetEntryCount(); i++) m_modifierList.GetEntry(i).SetModifierRating(ratings[i]);
    }

    public void SetPowerRating(UIRating rating) => m_powerRatingSwitcher.ShowRating(rating);

    /// <summary>Tints the graphics without changing their opacity.</summary>
    static void Dye(Graphic[] graphics, Color color)
    {
        foreach (var graphic in graphics) graphic.Color = color with { A = graphic.Color.A };
    }
}
