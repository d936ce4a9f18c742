namespace Tarvenor.Server.Services.Events;

/// <summary>Counts the actions of players that earn points. Implementations are registered automatically.</summary>
interface IDeedCounter
{
    /// <summary>Only stores the points. Rewards follow at the end of the step.</summary>
    void Count(long player, Resp.GameEventTriggerActionType action, long points);
}
