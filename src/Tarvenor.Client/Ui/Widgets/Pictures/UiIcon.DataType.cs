/*
 * Names the kinds of icon and finds the sprites that need no loading. SetIconByDataType asks
 * SymbolOf first, and turns to LocationOf only if the answer is null. Both read the key from the
 * field that belongs to the kind, so that field must be set before a refresh. A new kind needs an
 * arm in one of the two, or it ends at the default location.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Pictures;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Widgets.Pictures;

/// <summary>The kinds of things that an icon can show.</summary>
public sealed partial class UiIcon
{
    /// <summary>
    /// The numbers are written out, with none at 22, so inserting a member does not shift the
    /// others.
    /// </summary>
    public enum DataType
    {
        /// <summary>
        /// NotifyDirty deactivates the whole object for this kind and looks for no picture.
        /// </summary>
        Invalid = 0,
        Duration = 1,
        Upkeep = 2,
        Storage = 3,
        /// <summary>
        /// Ordinary resources have a symbol. Monster materials fail the guard in SymbolOf and are
        /// loaded by guardian: "MONSTERMATERIAL_X" is looked up as "X".
        /// </summary>
        Resource = 4,
        ResourceNegative = 5,
        BuildingLevel = 6,
        /// <summary>
        /// Drawn with the look for level 1, whatever level the building has.
        /// </summary>
        BuildingType = 7,
        BuildingAmount = 8,
        /// <summary>
        /// Loads the picture of the power that unlocks the troop, or of the name made by PowerOf:
        /// "UNDEAD_X" gives "DP_TROOP_X_UNDEAD".
        /// </summary>
        TroopType = 9,
        TotalTroopAmount = 10,
        HeroType = 11,
        GuardianType = 12,
        Heal = 13,
        HealNegative = 14,
        /// <summary>
        /// With m_modifierData filled, cost and storehouse targets show the symbol of that
        /// resource. Other targets fall through to the picture loaded for the target.
        /// </summary>
        Modifier = 15,
        DivinePower = 16,
        /// <summary>
        /// If neither a chest, a record of its own nor a mapped name is found, the id is cut at its
        /// last underscore: "A_B_60" is looked up as "A_B".
        /// </summary>
        Items = 17,
        Ceremony = 18,
        GuardianMaterial = 19,
        AllianceGifts = 20,
        GuardianSkill = 21,
        FarmingGround = 23,
        Apostate = 24,
        BoostCategory = 25,
        /// <summary>
        /// Needs the view data. While that is null, the kind has no symbol and no location either.
        /// </summary>
        TroopAttribute = 26,
        SacrificeBoost = 27,
        ScheduledEventLeague = 28,
        ScheduledEventLeagueBackground = 29,
        ScheduledEventLeagueSelected = 30,
        ConstructionPoints = 31,
        Boost = 32,
        AllianceBuildingUiState = 33,
        AllianceDivinePowerDonation = 34,
        CraftingBookSlot = 35,
    }

    /// <summary>Sprites that are always available. Null for those that have to be loaded.</summary>
    Sprite? SymbolOf(DataType type) => type switch
    {
        DataType.Duration => Art.Icon("symbol/m_time"),
        DataType.Upkeep => Art.Icon("symbol/m_upkeep"),
        DataType.BuildingLevel => Art.Icon("symbol/m_level"),
        DataType.BuildingAmount => Art.Icon("symbol/m_buildamount"),
        DataType.TotalTroopAmount => Art.Icon("symbol/m_totalTroopAmount"),
        DataType.Heal => Art.Icon("symbol/m_healPositive"),
        DataType.HealNegative => Art.Icon("symbol/m_healNegative"),
        DataType.ConstructionPoints => Art.Icon("symbol/m_constructionPoints"),
        DataType.AllianceDivinePowerDonation => Art.Icon("symbol/m_allianceDivinPowerDonation"),
        DataType.Resource or DataType.ResourceNegative when !UiEnumHelper.IsMonsterMaterial(m_optionalResourceType) =>
            UiGfx.GetResourceIconPositive(m_optionalResourceType),
        DataType.Storage => UiGfx.GetStorageIcon(m_optionalResourceType),
        DataType.Modifier when m_modifierData != "" => OfModifiedResource((UiResourceType)UiTextTools.ParseInt(m_modifierData)),
        DataType.TroopAttribute when Data != null => UiGfx.GetTroopAttributeSprite(Data.TroopDataProvider.GetAttribute(m_optionalTroopType)),
        DataType.ScheduledEventLeague => UiGfx.GetScheduledEventLeagueIcon(m_scheduledEventLeagueIndex),
        DataType.ScheduledEventLeagueBackground => UiGfx.GetScheduledEventLeagueBackground(m_scheduledEventLeagueIndex),
        DataType.ScheduledEventLeagueSelected => UiGfx.GetScheduledEventLeagueSelected(m_scheduledEventLeagueIndex),
        DataType.AllianceBuildingUiState => UiGfx.GetAllianceBuildingStatusIcon(m_optionalAllianceBuildingUiState),
        DataType.CraftingBookSlot => UiGfx.GetCraftingBookSlotSprite(m_uiGuardianSlot),
        _ => null,
    };

    /// <summary>Modifiers of costs and of the storehouse may be about one resource.</summary>
    Sprite? OfModifiedResource(UiResourceType resource) => m_modifierTarget switch
    {
        UiModifierTarget.FortificationCosts or UiModifierTarget.HealCosts => UiGfx.GetResourceIconPositive(resource),
        UiModifierTarget.StorehouseSaveAmount => UiGfx.GetStorageIcon(resource),
        _ => null,
    };
}
