namespace Tarvenor.Model.ScheduledEvents;

/// <summary>Stores the list of past runs.</summary>
public sealed class ScheduledEventHistoryTimeframesReceivedCommand : Command
{
    [Inject] public ScheduledEventModel Model { get; set; }
    [Inject] public Resp.ScheduledEventHistoryTimeframes Timeframes { get; set; }

    public override void Execute() => Model.Update(Timeframes);
}
