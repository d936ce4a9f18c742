namespace Tarvenor.Server.Services.Events;

/// Something in which deeds earn points. All classes that count them are found by this.
interface IDeedCounter
{
    /// Only stores the points: what they bring follows at the end of the step.
    void Count(long player, Resp.GameEventTriggerActionType action, long points);
}
