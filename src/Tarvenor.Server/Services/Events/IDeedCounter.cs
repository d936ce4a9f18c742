namespace Tarvenor.Server.Services.Events;

/// Counts the actions of players that earn points. Implementations are registered automatically.
interface IDeedCounter
{
    /// Only stores the points. Rewards follow at the end of the step.
    void Count(long player, Resp.GameEventTriggerActionType action, long points);
}
