using Tarvenor.Rules.Tables;

namespace Tarvenor.Server.Services.Missions;

/// Judges the missions of one type. Implementations are found automatically; missions of a type without one stay closed.
interface IMissionGoal
{
    Resp.MissionType Type { get; }

    /// True if the player can begin the chain that starts with this mission.
    bool IsOpen(long player, MissionTable.Mission mission);
    bool IsMet(long player, MissionTable.Mission mission);
}
