using Tarvenor.Rules.Tables;

namespace Tarvenor.Server.Services.Missions;

/// Evaluates the missions of one type. Implementations are registered automatically. Missions of types without one are not available.
interface IMissionGoal
{
    Resp.MissionType Type { get; }

    /// True if the player can start the chain that begins with this mission.
    bool IsOpen(long player, MissionTable.Mission mission);
    bool IsMet(long player, MissionTable.Mission mission);
}
