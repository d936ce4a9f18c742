/*
 * Routes a received event to the model: Save adds or replaces it there, and Delete removes it by
 * the identifier built from it.
 */
namespace Tarvenor.Model.ContinuousEvents;

/// <summary>Takes in an event, or lets it go.</summary>
public sealed class ContinuousEventsResponseReceivedCommand : ServerChangeCommand
{
    [Inject] public Resp.GameEvent Event { get; set; }
    [Inject] public ContinuousEventsModel ContinuousEventsModel { get; set; }

    protected override void Save() => ContinuousEventsModel.Update(Event);
    protected override void Delete() => ContinuousEventsModel.Remove(Event);
}
