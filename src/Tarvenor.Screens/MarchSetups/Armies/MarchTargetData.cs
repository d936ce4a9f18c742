/*
 * Carries the description of a march's target in plain fields. The constructor sets only the kind
 * of target; a Fill overload then copies the details from a city, a farming ground, an ally or an
 * alliance building. This is a mutable struct, so Fill must be called on the variable that is
 * passed on, not on a copy.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.MarchSetups.Armies;

/// <summary>What the banner shows of a march's target. Fields that the kind of target does not have stay empty.</summary>
public struct MarchTargetData(WmEntityType entityType)
{
    public string? m_entityName;
    public int m_entityId;
    public int m_level;
    public string? m_allianceTag;
    public string? m_apostateIconId;
    public int m_avatarId;
    public AllianceBuildingType m_allianceBuildingType;
    public int m_allianceId;
    public long m_allianceBuildingId;
    public WmEntityType m_entityType = entityType;

    public void Fill(MapDataCity city) => FillPlayer(city.Name, city.PlayerId, city.AllianceTag, city.AvatarId, city.PalaceLevel);

    /// <summary>Describes the player who holds the ground.</summary>
    public void Fill(MapDataFarmingGround ground) =>
        FillPlayer(ground.Occupier, ground.OccupierId, ground.AllianceTag, ground.OccupierAvatarId, ground.OccupierPalaceLevel);

    public void Fill(UiReinforcementsSelectionData ally) =>
        FillPlayer(ally.PlayerName, ally.PlayerId, ally.AllianceTag, ally.PlayerAvatarId, ally.PlayerLevel);

    /// <summary>
    /// Leaves the name and the entity id unset; a building is identified by its own id and that of
    /// its alliance.
    /// </summary>
    public void Fill(AllianceBuildingInfo building)
    {
        m_allianceId = building.AllianceId;
        m_allianceBuildingId = building.BuildingId;
        m_allianceBuildingType = building.Type;
        m_level = building.Level;
        m_allianceTag = building.AllianceTag;
    }

    /// <summary>
    /// Does not touch m_entityType, so an occupied farming ground keeps its kind while the other
    /// fields describe the occupier.
    /// </summary>
    public void FillPlayer(string? name, int id, string? allianceTag, int avatar, int level) =>
        (m_entityName, m_entityId, m_allianceTag, m_avatarId, m_level) = (name, id, allianceTag, avatar, level);
}
