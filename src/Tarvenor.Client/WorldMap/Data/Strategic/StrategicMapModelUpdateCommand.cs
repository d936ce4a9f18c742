/*
 * Runs on StrategicMapServiceChangedSignal and hands the dispatched answer to the model, which
 * then raises its own updated signal.
 */
namespace Tarvenor.WorldMap.Data;

/// <summary>Applies a strategic map answer.</summary>
public sealed class StrategicMapModelUpdateCommand : Command
{
    [Inject] public Resp.StrategicMapInfo StrategicMapInfo { get; set; }
    [Inject] public StrategicMapModel Model { get; set; }

    public override void Execute() => Model.Update(StrategicMapInfo);
}
