using Tarvenor.Rules.Tables;

namespace Tarvenor.Server.Services.Missions;

/// <summary>Evaluates the missions of one type. Implementations are registered automatically. Missions of types without one are not available.</summary>
interface IMissionGoal
{
    Resp.MissionType Type { get; }

    /// <summary>True if the player can start the chain that begins with this mission.</summary>
    bool IsOpen(long player, MissionTable.Mission mission);
    bool IsMet(long player, MissionTable.Mission mission);
}
