/*
 * Measures building missions by the player's highest building of the target type, and keeps a
 * mission closed while that type is locked.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Services.Missions;

namespace Tarvenor.Server.Services.Buildings;

/// <summary>Missions that require a building of a certain level.</summary>
sealed class BuildingGoal(BuildingBook buildings) : IMissionGoal
{
    public Resp.MissionType Type => Resp.MissionType.BUILD;

    public bool IsOpen(long player, MissionTable.Mission mission) => !buildings.IsLocked(player, Building(mission));
    public bool IsMet(long player, MissionTable.Mission mission) => buildings.Highest(player, Building(mission)) >= mission.Step;

    /// <summary>
    /// The enum name is the prefix plus the mission's target; Parse throws if no such member
    /// exists.
    /// </summary>
    static Shr.BuildingType Building(MissionTable.Mission mission) => Enum.Parse<Shr.BuildingType>(MissionTable.BUILD_PREFIX + mission.Target);
}
