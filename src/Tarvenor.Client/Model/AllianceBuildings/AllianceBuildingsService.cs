/*
 * Carries requests about alliance buildings to the server and passes the answers on. The public
 * methods build a message and return a promise, but that promise holds no data: what the server
 * sends reaches HandleResponse, which picks a signal by the type of the message. The commands and
 * listeners of those signals do the storing, so this class keeps no buildings itself.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.Model.AllianceBuildings;

/// <summary>Sends the requests about alliance buildings, and raises a signal for each answer and push.</summary>
public sealed class AllianceBuildingsService : TvService, IAllianceBuildingsService
{
    public const string SERVICE_NAME = "alliance/building";
    public const string METHOD_NAME_PLACE_BUILDING = "place";
    public const string METHOD_NAME_DEMOLISH_BUILDING = "demolish";
    public const string METHOD_NAME_LIST_BUILDINGS = "list";
    public const string METHOD_NAME_GET_INFO = "info";
    public const string METHOD_NAME_GET_MARCHES = "list_marches";
    public const string METHOD_NAME_RECALL_ALL_MARCHES = "recall_all_marches";
    public const string METHOD_NAME_RECALL_MARCHES = "recall_marches";

    /// <summary>
    /// Keep these types in step with the cases in HandleResponse, since a type without a case there
    /// raises no signal.
    /// </summary>
    static readonly Type[] s_associatedResponses =
        [typeof(Resp.AllianceBuildingInfoList), typeof(Resp.AllianceBuildingInfo), typeof(Resp.AllianceBuildingMarches)];

    /// <summary>
    /// Only the methods that read are listed. Placing, demolishing and recalling change something
    /// on the server and are left out.
    /// </summary>
    public AllianceBuildingsService() => AllowedConcurrentMethods = [METHOD_NAME_LIST_BUILDINGS, METHOD_NAME_GET_INFO, METHOD_NAME_GET_MARCHES];

    [Inject] public ResponseAllianceBuildingsListAllSignal ResponseAllianceBuildingsListAllSignal { get; set; }
    [Inject] public ResponseAllianceBuildingsGetInfoSignal ResponseAllianceBuildingsGetInfoSignal { get; set; }
    [Inject] public ResponseAllianceBuildingsGetMarchesSignal ResponseAllianceBuildingsGetMarchesSignal { get; set; }

    public override string ServiceName => SERVICE_NAME;
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise PlaceBuilding(AllianceBuildingType type, WmRect area)
    {
        var request = new Req.PlaceAllianceBuilding { buildingType = (Shr.AllianceBuildingType)type };
        // Both ends are included, so an area from (10, 5) to (11, 6) gives the four tiles (10, 5),
        // (10, 6), (11, 5) and (11, 6). If both corners are the same, one tile is sent.
        for (int x = area.X; x <= area.X2; x++)
            for (int y = area.Y; y <= area.Y2; y++) request.coordinates.Add(new() { x = x, y = y });
        return SendRequest(METHOD_NAME_PLACE_BUILDING, request);
    }

    public Promise DemolishBuilding(long allianceBuildingId) => SendRequest(METHOD_NAME_DEMOLISH_BUILDING, Id(allianceBuildingId));
    public Promise GetAllBuildings() => Ask(METHOD_NAME_LIST_BUILDINGS);
    public Promise GetBuildingInfo(long allianceBuildingId) => Ask(METHOD_NAME_GET_INFO, Id(allianceBuildingId));
    public Promise GetMarches(long allianceBuildingId) => Ask(METHOD_NAME_GET_MARCHES, Id(allianceBuildingId));
    public Promise RecallAllMarches(long allianceBuildingId) => SendRequest(METHOD_NAME_RECALL_ALL_MARCHES, Id(allianceBuildingId));

    public Promise RecallMarches(long allianceBuildingId, List<long> marchIds)
    {
        var request = new Req.RecallAllianceBuildingMarches { allianceBuildingId = allianceBuildingId };
        // The ids are copied into the request, so it does not hold on to the caller's list.
        request.marchIds.AddRange(marchIds);
        return SendRequest(METHOD_NAME_RECALL_MARCHES, request);
    }

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        switch (response)
        {
            case Resp.AllianceBuildingInfoList list:
                ResponseAllianceBuildingsListAllSignal.Dispatch(list);
                break;
            // The action goes along because the same message type also tells that a building is
            // gone.
            case Resp.AllianceBuildingInfo info:
                ResponseAllianceBuildingsGetInfoSignal.Dispatch(info, action);
                break;
            case Resp.AllianceBuildingMarches marches:
                ResponseAllianceBuildingsGetMarchesSignal.Dispatch(marches);
                break;
        }
        // This is reached for every response, even null or a type without a case, so a request
        // whose answer carries no building data completes too. It comes after the signals have
        // been dispatched.
        ResolvePromise();
    }

    static Req.Placeable Id(long buildingId) => new() { id = buildingId };
}
