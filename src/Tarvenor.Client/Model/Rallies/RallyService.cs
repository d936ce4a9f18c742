/*
 * Sends rally requests to the server and turns its answers into signals. It reads RallyModel to
 * decide which details are worth asking for, but does not write to it; the commands bound to the
 * signals do that. HandleResponse announces each answer first and then resolves the promise of the
 * request.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.Rallies;

/// <summary>Sends the player's requests about rallies, and passes on the rallies that the server sends.</summary>
public sealed class RallyService : TvService, IRallyService
{
    public const string SERVICE_NAME = "rally";
    public const string METHOD_LIST = "list";
    public const string METHOD_GET = "get";
    public const string METHOD_GET_BY_IDS = "get_by_ids";
    public const string METHOD_STOP = "stop";
    public const string METHOD_LEAVE = "leave";
    public const string METHOD_KICK = "kick";

    /// <summary>
    /// Lists the types that HandleResponse can pass on; a new response type needs an entry here and
    /// a case there.
    /// </summary>
    static readonly Type[] s_associatedResponses = [typeof(Resp.RallyDetailList), typeof(Resp.RallyDetail), typeof(Resp.RallyInfo)];

    public RallyService() => AllowedConcurrentMethods = [METHOD_LIST, METHOD_STOP, METHOD_KICK, METHOD_GET, METHOD_GET_BY_IDS];

    [Inject] public RallyModel RallyModel { get; set; }
    [Inject] public ResponseRallyInfoSignal ResponseRallyInfoSignal { get; set; }
    [Inject] public ResponseRallyDetailSignal ResponseRallyDetailSignal { get; set; }
    [Inject] public ResponseRallyDetailListSignal ResponseRallyDetailListSignal { get; set; }

    public override string ServiceName => SERVICE_NAME;
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.RallyDetailList> RequestRallyDetailList() => Ask<Resp.RallyDetailList>(METHOD_LIST);
    public Promise<Resp.RallyDetail> RequestRallyDetail(long rallyId) => Ask<Resp.RallyDetail>(METHOD_GET, new Req.RallyId { id = rallyId });

    /// <summary>
    /// The ids are copied, so the caller may reuse its list at once.
    /// </summary>
    public Promise<Resp.RallyDetailList> RequestRallyDetails(List<long> rallyIds) =>
        Ask<Resp.RallyDetailList>(METHOD_GET_BY_IDS, new Req.RallyIds { ids = [.. rallyIds] });

    public void RequestAllUnknownDetails()
    {
        // With no details stored, everything is missing, so the plain list request serves and no
        // ids need to be sent. Otherwise, with rallies 7, 8 and 9 and details only for 8, just 7
        // and 9 are requested.
        if (!RallyModel.HasAnyRallyDetail())
        {
            RequestAllDetails();
            return;
        }
        List<long> unknown = [];
        RallyModel.GetAllUnknownRallyDetailIds(unknown);
        if (unknown.Count > 0) RequestRallyDetails(unknown);
    }

    public void RequestAllDetails()
    {
        // Without rallies no request is sent, and the method gives the caller no sign of it.
        if (RallyModel.GetRallyCount() > 0) RequestRallyDetailList();
    }

    /// <summary>
    /// Neither this nor LeaveRally touches RallyModel; the rally stays there until a change from
    /// the server is applied.
    /// </summary>
    public Promise StopRally(long rallyId) => SendRequest(METHOD_STOP, new Req.RallyId { id = rallyId });
    public Promise LeaveRally(long rallyId) => SendRequest(METHOD_LEAVE, new Req.RallyId { id = rallyId });

    public Promise KickRallyParticipant(long rallyId, int playerId) =>
        SendRequest(METHOD_KICK, new Req.KickRallyParticipant { rallyId = new() { id = rallyId }, playerId = playerId });

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        switch (response)
        {
            case Resp.RallyInfo rally:
                // The action travels along because RallyModelUpdateCommand stores or removes the
                // rally depending on it. The detail signals below carry no action, as details are
                // only ever stored.
                ResponseRallyInfoSignal.Dispatch(rally, action);
                ResolvePromise(rally);
                break;
            case Resp.RallyDetailList details:
                ResponseRallyDetailListSignal.Dispatch(details);
                ResolvePromise(details);
                break;
            case Resp.RallyDetail detail:
                ResponseRallyDetailSignal.Dispatch(detail);
                ResolvePromise(detail);
                break;
        }
    }
}
