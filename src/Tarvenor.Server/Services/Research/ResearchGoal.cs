/*
 * Judges research missions through ResearchBook, with the mission's Target as the power's id and
 * its Step as the level.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Services.Missions;

namespace Tarvenor.Server.Services.Research;

/// <summary>Missions that require a divine power of a certain level.</summary>
sealed class ResearchGoal(ResearchBook research) : IMissionGoal
{
    public Resp.MissionType Type => Resp.MissionType.RESEARCH;

    /// <summary>
    /// Step must be at least 1, because it selects the level's requirements by position.
    /// </summary>
    public bool IsOpen(long player, MissionTable.Mission mission) => research.IsWithinReach(player, research.Find(mission.Target)!, mission.Step);
    public bool IsMet(long player, MissionTable.Mission mission) => research.Level(player, mission.Target) >= mission.Step;
}
