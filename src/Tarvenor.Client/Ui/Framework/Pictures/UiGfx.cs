/*
 * Builds a path such as resource/m_storageGold from a game value and gets the sprite from Art. A
 * value without a picture of its own leads to the UNKNOWN icon, a general icon or null, depending
 * on the getter. Troop attributes go through a table that is made on first use and kept until a
 * reset. Where a path contains a member's name, renaming the member changes the file that is
 * looked for.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Mappings;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Model.AllianceBuildings.AllianceBuildingUiState;

namespace Tarvenor.Ui.Framework.Pictures;

/// <summary>Finds the sprites of game objects. Most file names derive from the names of enumeration members; the exceptions are listed here.</summary>
public static partial class UiGfx
{
    const string UNKNOWN = "symbol/m_invalid";
    /// <summary>
    /// Rank 9 gets reward/rank_5, and rank 0 or below gets reward/rank_1.
    /// </summary>
    const int RANKS_WITH_CHEST = 5;

    /// <summary>
    /// A type added here also needs a sprite named m_storage followed by the member's name.
    /// </summary>
    static readonly UiResourceType[] s_stored = [UiResourceType.Gold, UiResourceType.Food, UiResourceType.Brick];
    static UiMappingTroopAttributeToSprite? s_troopAttributeSprites;

    /// <summary>
    /// After a reset the next request builds the table anew instead of handing out the sprites kept
    /// from before. The static field initialisers of the class run ahead of this body.
    /// </summary>
    static UiGfx() => Statics.OnReset(() => s_troopAttributeSprites = null);

    /// <summary>Returns a question mark for types without an icon.</summary>
    public static Sprite? GetResourceIconPositive(UiResourceType type) => Art.Icon(HasIcon(type) ? Art.Of(type) : UNKNOWN);
    public static Sprite? GetStorageIcon(UiResourceType type) => Art.Icon(s_stored.Contains(type) ? $"resource/m_storage{type}" : UNKNOWN);
    /// <summary>Null for combined attributes.</summary>
    public static Sprite? GetTroopAttributeSprite(UiTroopAttribute attribute) => (s_troopAttributeSprites ??= TroopAttributeSprites()).GetValue(attribute);
    public static Sprite? GetCraftingBookSlotSprite(UiGuardianGearSlot slot) => Art.Icon(slot == UiGuardianGearSlot.Invalid ? "slot/default" : $"slot/{slot}");

    public static Sprite? GetElementalDamageSprite(UiGuardianElementalType type) => Art.Icon(type switch
    {
        UiGuardianElementalType.Earth => "modifier/MODIFIER_EARTH_DAMAGE",
        UiGuardianElementalType.Fire => "modifier/MODIFIER_FIRE_DAMAGE",
        UiGuardianElementalType.Ice => "modifier/MODIFIER_ICE_DAMAGE",
        _ => "modifier/MODIFIER_TROOP_ELEMENTAL_FORCE",
    });

    /// <summary>
    /// A state without an arm here gets UNKNOWN, so a new member of the enumeration needs one.
    /// </summary>
    public static Sprite? GetAllianceBuildingStatusIcon(AllianceBuildingUiState state) => Art.Icon(state switch
    {
        LockedByResearch or NotResearched or ResearchingInProgress => "alliancebuilding/m_researching",
        LockedByMissingBuilding or LockedByCategory or WaitingForPlacement or WaitingForConstruction => "alliancebuilding/m_waitingForConstruction",
        Constructing or ClosedState => "alliancebuilding/m_constructing",
        ActiveStateUnprotected => "alliancebuilding/m_unprotected",
        ActiveStateGarrisoned or ActiveState => "alliancebuilding/m_garrisoned",
        ActiveStateArmyApproaching => "alliancebuilding/m_incoming",
        ActiveStateWaitingToFarm or ActiveStateFarming => "alliancebuilding/m_plundering",
        InvadedState or DestructingState => "alliancebuilding/m_invadedOwnBuilding",
        DamagedState or Repairing or Demolished => "alliancebuilding/m_damaged",
        Regenerating => "alliancebuilding/m_regenerating",
        _ => UNKNOWN,
    });

    /// <param name="league">0 is the first.</param>
    public static Sprite? GetScheduledEventLeagueIcon(int league) => IsLeague(league) ? Art.Icon($"league/league_{league}") : null;
    public static Sprite? GetScheduledEventLeagueSelected(int league) => IsLeague(league) ? Art.Icon($"league/league_{league}_selected") : null;
    public static Sprite? GetScheduledEventLeagueBackground(int league) => IsLeague(league) ? Art.Banner($"league_{league}") : null;

    /// <summary>The chest of a rank. Ranks below the last one with its own chest share that chest.</summary>
    public static Sprite? GetAllianceLeaderboardRankChest(int rank) => Art.Icon($"reward/rank_{Math.Clamp(rank, 1, RANKS_WITH_CHEST)}");

    static UiMappingTroopAttributeToSprite TroopAttributeSprites()
    {
        // None and All are left out and the table's default value stays unset, so GetValue returns
        // null for them, as for a combination that has no member.
        UiTroopAttribute[] attributes = [.. Enum.GetValues<UiTroopAttribute>().Except([UiTroopAttribute.None, UiTroopAttribute.All])];
        // Both lists come from the same array, so a key and its sprite share an index, by which
        // KeyedValues.Make pairs them.
        return new() { m_keyList = attributes, m_valList = [.. attributes.Select(attribute => Art.Icon($"attribute/{attribute}"))] };
    }

    /// <summary>
    /// Numbers without a member are refused too, and GetResourceIconPositive then shows UNKNOWN.
    /// </summary>
    static bool HasIcon(UiResourceType type) =>
        type is not (UiResourceType.Invalid or UiResourceType.TrainCapacity) && !UiEnumHelper.IsMonsterMaterial(type) && Enum.IsDefined(type);
}
