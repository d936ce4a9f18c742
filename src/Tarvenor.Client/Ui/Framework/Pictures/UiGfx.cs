using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Framework.Pictures;

/// Leads from what the game knows to its picture. The pictures bear the names of members, so that none has to be listed here.
public static partial class UiGfx
{
    const string UNKNOWN = "symbol/m_invalid";

    static readonly UiResourceType[] s_stored = [UiResourceType.Gold, UiResourceType.Food, UiResourceType.Brick];

    /// A question mark for what is no resource of the player's.
    public static Sprite? GetResourceIconPositive(UiResourceType type) => Art.Icon(HasIcon(type) ? Art.Of(type) : UNKNOWN);
    public static Sprite? GetStorageIcon(UiResourceType type) => Art.Icon(s_stored.Contains(type) ? $"resource/m_storage{type}" : UNKNOWN);
    public static Sprite? GetTroopAttributeSprite(UiTroopAttribute attribute) => Art.Icon($"attribute/{attribute}");
    public static Sprite? GetElementalDamageSprite(UiGuardianElementalType type) => Art.Icon(type switch
    {
        UiGuardianElementalType.Earth => "modifier/MODIFIER_EARTH_DAMAGE",
        UiGuardianElementalType.Fire => "modifier/MODIFIER_FIRE_DAMAGE",
        UiGuardianElementalType.Ice => "modifier/MODIFIER_ICE_DAMAGE",
        _ => "modifier/MODIFIER_TROOP_ELEMENTAL_FORCE",
    });
    public static Sprite? GetAllianceBuildingStatusIcon(AllianceBuildingUiState state) => Art.Icon($"alliancebuilding/{state switch
    {
        AllianceBuildingUiState.WaitingForPlacement or AllianceBuildingUiState.WaitingForConstruction => "m_waitingForConstruction",
        AllianceBuildingUiState.Constructing or AllianceBuildingUiState.Repairing => "m_constructing",
        AllianceBuildingUiState.ActiveStateUnprotected => "m_unprotected",
        AllianceBuildingUiState.ActiveStateGarrisoned => "m_garrisoned",
        AllianceBuildingUiState.ActiveStateArmyApproaching => "m_incoming",
        AllianceBuildingUiState.InvadedState => "m_invadedOwnBuilding",
        AllianceBuildingUiState.DamagedState => "m_damaged",
        AllianceBuildingUiState.ActiveStateFarming => "m_plundering",
        AllianceBuildingUiState.Regenerating => "m_regenerating",
        AllianceBuildingUiState.ResearchingInProgress => "m_researching",
        _ => "m_unknown",
    }}");

    /// <param name="league">0 is the first.</param>
    public static Sprite? GetScheduledEventLeagueIcon(int league) => league is >= 0 and < LEAGUES ? Art.Icon($"league/league_{league}") : null;

    /// The chest of a rank; all ranks behind the last one with a chest of its own share that.
    public static Sprite? GetAllianceLeaderboardRankChest(int rank) => Art.Icon($"reward/rank_{Math.Clamp(rank, 1, RANKS_WITH_CHEST)}");

    const int LEAGUES = 5, RANKS_WITH_CHEST = 5;

    static bool HasIcon(UiResourceType type) =>
        type is not (UiResourceType.Invalid or UiResourceType.TrainCapacity) && !Converters.UiEnumHelper.IsMonsterMaterial(type) && Enum.IsDefined(type);
}
