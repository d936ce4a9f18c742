namespace Tarvenor.Model.ScheduledEvents;

/// <summary>Stores the player's standing in a stage.</summary>
public sealed class ScheduledEventStagePlayerDataReceivedCommand : ScheduledEventReceivedCommand<Resp.ScheduledEventStagePlayerData>
{
    protected override void Save() => Model.Update(Data);
}
