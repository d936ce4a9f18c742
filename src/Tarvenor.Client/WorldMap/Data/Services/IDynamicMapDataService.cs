using Tarvenor.Net;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>Asks the server what stands on the map and where things are.</summary>
public interface IDynamicMapDataService : IService
{
    /// <summary>Requests every entity between two corner tiles, both included. Returns false if the request was not sent.</summary>
    bool RequestData(int minX, int minY, int maxX, int maxY, int zoomLevel);

    /// <summary>Requests the strips that a moved viewport uncovered. `X2` and `Y2` of each rectangle name its last column and row.
    /// Returns false if the request was not sent, which is the case while another answer is awaited.</summary>
    bool RequestPartialViewport(WmRect complete, WmRect[] strips);

    /// <summary>Tells the server to stop reporting changes of the viewport.</summary>
    Promise<Resp.Viewport> Leave();
    Promise<Resp.PlaceableCoordinates> Coordinates(long id);
    Promise<Resp.PlaceableCoordinates> LeaderCoordinates();
    Promise<Resp.AllianceCoordinates> AllianceCoordinates();
    Promise<Resp.PlaceableCoordinates> PlayerCoordinates(int playerId);
    Promise<Resp.MapFarmingGround> GetFarmingGroundInfo(long id);
}
