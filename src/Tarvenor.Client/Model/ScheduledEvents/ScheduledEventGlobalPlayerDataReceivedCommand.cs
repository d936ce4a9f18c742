namespace Tarvenor.Model.ScheduledEvents;

/// <summary>Stores the player's standing in the whole run.</summary>
public sealed class ScheduledEventGlobalPlayerDataReceivedCommand : ScheduledEventReceivedCommand<Resp.ScheduledEventGlobalPlayerData>
{
    protected override void Save() => Model.Update(Data);
}
