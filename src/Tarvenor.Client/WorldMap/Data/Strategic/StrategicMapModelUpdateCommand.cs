namespace Tarvenor.WorldMap.Data;

/// Applies a strategic map answer.
public sealed class StrategicMapModelUpdateCommand : Command
{
    [Inject] public Resp.StrategicMapInfo StrategicMapInfo { get; set; }
    [Inject] public StrategicMapModel Model { get; set; }

    public override void Execute() => Model.Update(StrategicMapInfo);
}
