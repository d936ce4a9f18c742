/*
 * Turns each map query into a named request and passes its answer on in two ways. The caller gets
 * a promise or, for the two viewport requests, only a flag that tells whether the request went
 * out. `HandleResponse` picks a case by the answer's type, raises the matching injected signal and
 * then resolves the promise. The service keeps no map data itself, so listeners must take what
 * they need from the signal.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>Sends the map's requests and turns their answers into signals.</summary>
public sealed class DynamicMapDataService : TvService, IDynamicMapDataService
{
    public const string SERVICE_NAME = "map";
    public const string METHOD_GET = "get";
    public const string METHOD_PARTIAL_GET = "partial_get";
    public const string METHOD_LEAVE = "leave";
    public const string METHOD_COORDINATES = "coordinates";
    public const string METHOD_LEADER_COORDINATES = "leader_coordinates";
    public const string METHOD_PLAYER_COORDINATES = "player_coordinates";
    public const string METHOD_ALLIANCE_COORDINATES = "alliance_coordinates";
    public const string METHOD_FARMING_GROUND_INFO = "farmingground_info";

    /// <summary>
    /// Each type listed here has its case in `HandleResponse`, so a new response type needs an
    /// entry in both places.
    /// </summary>
    static readonly Type[] s_responses =
    [
        typeof(Resp.Viewport), typeof(Resp.PartialViewport), typeof(Resp.PlaceableCoordinates), typeof(Resp.AllianceCoordinates), typeof(Resp.MapFarmingGround),
    ];

    public DynamicMapDataService()
    {
        ShowLoadingIndicatorOnDelay = false;
        // `partial_get`, `leave`, `coordinates` and `leader_coordinates` are not in this list;
        // `RequestPartialViewport` also checks `IsFree` itself.
        AllowedConcurrentMethods = [METHOD_GET, METHOD_PLAYER_COORDINATES, METHOD_FARMING_GROUND_INFO, METHOD_ALLIANCE_COORDINATES];
    }

    [Inject] public DynamicMapDataServiceChangedSignal ChangedSignal { get; set; }
    [Inject] public ResponsePartialViewportSignal PartialViewportSignal { get; set; }
    [Inject] public ResponseCoordinatesSignal ResponseCoordinatesSignal { get; set; }
    [Inject] public ResponseAllianceCoordinatesSignal ResponseAllianceCoordinatesSignal { get; set; }
    [Inject] public ResponseFarmingGroundInfoSignal FarmingGroundInfoSignal { get; set; }

    public override string ServiceName => SERVICE_NAME;
    public override IReadOnlyList<Type> AssociatedResponses => s_responses;

    public bool RequestData(int minX, int minY, int maxX, int maxY, int zoomLevel)
    {
        var request = new Req.MapViewport { minX = minX, minY = minY, maxX = maxX, maxY = maxY, zoomLevel = zoomLevel };
        // The promise is dropped here, so the entities reach the map only through `ChangedSignal`.
        SendRequest<Resp.Viewport>(METHOD_GET, out bool sent, request);
        return sent;
    }

    public bool RequestPartialViewport(WmRect complete, WmRect[] strips)
    {
        if (!IsFree) return false;      // the view retries every frame until it is accepted, so no message is built for a refusal
        var request = new Req.MapPartialViewport { complete = MapViewports.ToMessage(complete) };
        // A strip with `X` 10 and `X2` 19 is sent as minX 10 and maxX 19 and stands for ten
        // columns, since both ends count.
        foreach (var strip in strips) request.parts.Add(MapViewports.ToMessage(strip));
        SendRequest<Resp.PartialViewport>(METHOD_PARTIAL_GET, out bool sent, request);
        return sent;
    }

    /// <summary>
    /// The answer has the same type as that of `get`, so `HandleResponse` passes it to
    /// `ChangedSignal` as well.
    /// </summary>
    public Promise<Resp.Viewport> Leave() => SendRequest<Resp.Viewport>(METHOD_LEAVE);
    public Promise<Resp.PlaceableCoordinates> Coordinates(long id) => Ask<Resp.PlaceableCoordinates>(METHOD_COORDINATES, new Req.Placeable { id = id });
    public Promise<Resp.PlaceableCoordinates> LeaderCoordinates() => Ask<Resp.PlaceableCoordinates>(METHOD_LEADER_COORDINATES);
    public Promise<Resp.AllianceCoordinates> AllianceCoordinates() => Ask<Resp.AllianceCoordinates>(METHOD_ALLIANCE_COORDINATES);

    public Promise<Resp.PlaceableCoordinates> PlayerCoordinates(int playerId) =>
        Ask<Resp.PlaceableCoordinates>(METHOD_PLAYER_COORDINATES, new Req.PlayerId { id = playerId });

    public Promise<Resp.MapFarmingGround> GetFarmingGroundInfo(long id) =>
        Ask<Resp.MapFarmingGround>(METHOD_FARMING_GROUND_INFO, new Req.Placeable { id = id });

    protected override void HandleResponse(object? response, ServerActionType actionType, Headers? headers, string url)
    {
        switch (response)
        {
            case Resp.Viewport viewport:
                ChangedSignal.Dispatch(viewport);
                ResolvePromise(viewport);
                break;
            case Resp.PartialViewport strips:
                PartialViewportSignal.Dispatch(strips);
                ResolvePromise(strips);
                break;
            // Answers to `coordinates`, `leader_coordinates` and `player_coordinates` share this
            // case, so the signal does not tell which of them was asked. The pattern matches only
            // if the coordinates are not null; without them no case applies and no signal is
            // raised.
            case Resp.PlaceableCoordinates { coordinates: { } tile } placeable:
                ResponseCoordinatesSignal.Dispatch(placeable.id, tile.x, tile.y);
                ResolvePromise(placeable);
                break;
            case Resp.AllianceCoordinates { coordinates: { } tile } alliance:
                ResponseAllianceCoordinatesSignal.Dispatch(tile.x, tile.y, alliance.isCitadel);
                ResolvePromise(alliance);
                break;
            case Resp.MapFarmingGround ground:
                FarmingGroundInfoSignal.Dispatch(ground);
                ResolvePromise(ground);
                break;
        }
    }
}
