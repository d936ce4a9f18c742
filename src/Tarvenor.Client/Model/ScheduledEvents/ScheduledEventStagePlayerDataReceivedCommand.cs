namespace Tarvenor.Model.ScheduledEvents;

/// Stores the player's standing in a stage.
public sealed class ScheduledEventStagePlayerDataReceivedCommand : ScheduledEventReceivedCommand<Resp.ScheduledEventStagePlayerData>
{
    protected override void Save() => Model.Update(Data);
}
