/*
 * Plays the map server inside the client: viewport and coordinate requests are answered one frame
 * later through signals and promises. Viewport requests go through Collect, which asks Content for
 * the things on the tiles and adds the player's own city from PlayerCityModel. Coordinate requests
 * go through Locate, which dispatches a signal and then resolves a promise. The injected
 * properties must be set before the first request.
 */
using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Frame.Services;
using Tarvenor.Model.Cities;
using Tarvenor.Ui.Data.Players;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>Answers the map's requests without a server, from things scattered over the real terrain. The gallery shows the map with it.</summary>
public sealed class FakeDynamicMapDataService : FakeService, IDynamicMapDataService
{
    public const string SERVICE_NAME = "map";

    static readonly Type[] s_responses = [typeof(Resp.Viewport)];

    [Inject] public DynamicMapDataServiceChangedSignal ChangedSignal { get; set; }
    [Inject] public ResponsePartialViewportSignal PartialViewportSignal { get; set; }
    [Inject] public ResponseCoordinatesSignal ResponseCoordinatesSignal { get; set; }
    [Inject] public IRoutineRunner RoutineRunner { get; set; }
    [Inject] public PlayerCityModel PlayerCityModel { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }

    public override string ServiceName => SERVICE_NAME;
    public override IReadOnlyList<Type> AssociatedResponses => s_responses;

    /// <summary>What stands on the map. Replace it before the first request for a denser map or a hand-made one.</summary>
    public FakeMapContent Content { get; set; } = new();

    public bool RequestData(int minX, int minY, int maxX, int maxY, int zoomLevel)
    {
        var request = new Req.MapViewport { minX = minX, minY = minY, maxX = maxX, maxY = maxY, zoomLevel = zoomLevel };
        // Collect runs inside the callback, so the answer shows Content and the player's city as
        // they are when it is sent, not when it was asked for.
        AnswerNextFrame(() => ChangedSignal.Dispatch(Collect(request)));
        return true;
    }

    public bool RequestPartialViewport(WmRect complete, WmRect[] strips)
    {
        // The strips are read only when the answer is due, so the caller must leave the array
        // unchanged until then.
        AnswerNextFrame(() => PartialViewportSignal.Dispatch(new()
        {
            completeViewport = MapViewports.ToMessage(complete),
            viewport = [.. strips.Select(strip => Collect(MapViewports.ToMessage(strip)))],
        }));
        return true;
    }

    /// <summary>
    /// FindTile populates nothing, so the id of a scattered thing has no position until a viewport
    /// request has touched its sector.
    /// </summary>
    public Promise<Resp.PlaceableCoordinates> Coordinates(long id) =>
        Locate(id, id == PlayerCityModel.PlayerCityId ? PlayerCityModel.Coordinates : Content.FindTile(id));

    /// <summary>
    /// Only the player's own id has a position here; the promise for another player stays open.
    /// </summary>
    public Promise<Resp.PlaceableCoordinates> PlayerCoordinates(int playerId) =>
        Locate(playerId, playerId == PlayerDataProvider.GetId() ? PlayerCityModel.Coordinates : null);

    // These are never answered.
    public Promise<Resp.Viewport> Leave() => new();
    public Promise<Resp.PlaceableCoordinates> LeaderCoordinates() => new();
    public Promise<Resp.AllianceCoordinates> AllianceCoordinates() => new();
    public Promise<Resp.MapFarmingGround> GetFarmingGroundInfo(long id) => new();

    /// <summary>The caller records its request only after sending it, so an immediate answer would come too early.</summary>
    void AnswerNextFrame(Action answer) => RoutineRunner.DelayedCall(0, answer);

    Promise<Resp.PlaceableCoordinates> Locate(long id, IntVector2? position)
    {
        var promise = new Promise<Resp.PlaceableCoordinates>();
        // Without a position the promise is neither resolved nor rejected, and no signal goes out.
        if (position is not { } tile) return promise;
        AnswerNextFrame(() =>
        {
            ResponseCoordinatesSignal.Dispatch(id, tile.x, tile.y);
            promise.Resolve(new() { id = id, coordinates = new() { x = tile.x, y = tile.y } });
        });
        return promise;
    }

    Resp.Viewport Collect(Req.MapViewport request)
    {
        // The message counts its last column and row as inside, while the rectangle ends before X2
        // and Y2, hence the one: 0 to 9 becomes ten tiles.
        var tiles = WmRect.CreateRectByCoords(request.minX, request.minY, request.maxX + 1, request.maxY + 1);
        var viewport = Content.Collect(tiles, PlayerCityModel.Coordinates);
        viewport.viewport = request;
        // Content leaves out whatever stands on the player's tile, so the city is added here and
        // does not share its tile with a scattered thing.
        if (PlayerCityModel.CityData is { } city && tiles.Intersects(PlayerCityModel.Coordinates)) viewport.mapCities.Add(OwnCity(city));
        return viewport;
    }

    Resp.MapCity OwnCity(CityData city) => new()
    {
        city = new() { id = city.Id, name = city.Name, power = city.Power, shieldActiveUntil = city.ShieldActiveUntil, burningUntil = city.BurningUntil },
        coordinates = new() { x = PlayerCityModel.Coordinates.x, y = PlayerCityModel.Coordinates.y },
        playerId = PlayerDataProvider.GetId(),
        palaceLevel = PlayerDataProvider.GetPlayerInfo().palaceLevel,
    };
}
