/*
 * Records the answer's rectangle in the viewport model and then initializes the data model from
 * it; while the data model ignores updates, neither model is touched.
 */
namespace Tarvenor.WorldMap.Data;

/// <summary>Applies a full viewport answer.</summary>
public sealed class MapDataServiceChangedCommand : Command
{
    [Inject] public Resp.Viewport CurrentViewport { get; set; }
    [Inject] public WmDataModel Model { get; set; }
    [Inject] public WmViewportModel ViewportModel { get; set; }

    public override void Execute()
    {
        if (Model.IgnoreModelUpdates) return;
        ViewportModel.SetReceivedServerResponse(MapViewports.ToRect(CurrentViewport.viewport));
        Model.Initialize(CurrentViewport);
    }
}
