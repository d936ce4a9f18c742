/*
 * Records the complete rectangle from the answer in the viewport model first, then passes the
 * whole answer to the data model, which merges the strips.
 */
namespace Tarvenor.WorldMap.Data;

/// <summary>Applies the strips of a partial viewport answer.</summary>
public sealed class MapDataPartialViewportUpdatedCommand : Command
{
    [Inject] public Resp.PartialViewport PartialViewport { get; set; }
    [Inject] public WmDataModel Model { get; set; }
    [Inject] public WmViewportModel ViewportModel { get; set; }

    public override void Execute()
    {
        ViewportModel.SetReceivedServerResponse(MapViewports.ToRect(PartialViewport.completeViewport));
        Model.PartialUpdate(PartialViewport);
    }
}
