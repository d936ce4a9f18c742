/*
 * Asks for the length of a leaderboard with Meta and for its entries with List, and passes the
 * answers on as signals. Only one page may be under way: IsListRequestPending blocks a second, and
 * m_lastOffset keeps the offset of the running one until HandleResponse attaches it to the page.
 * Both kinds of request share one identification record, which Identify refills before each
 * request.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.Leaderboards;

/// <summary>Requests leaderboards one page at a time, because pages do not name their offset.</summary>
public sealed class LeaderboardsService : TvService, ILeaderboardsService
{
    public const string SERVICE_NAME = "leaderboards";
    public const string METHOD_META = "info";
    public const string METHOD_LIST = "list";

    static readonly Type[] s_associatedResponses = [typeof(Resp.LeaderBoardInfoResponse), typeof(Resp.LeaderBoard)];

    readonly Shr.LeaderBoardIdentification m_identification = new();
    readonly Req.LeaderBoardInfoRequest m_metaRequest = new();
    readonly Req.LeaderBoardPageRequest m_pageRequest = new();
    int m_lastOffset;

    public LeaderboardsService() => AllowedConcurrentMethods = [METHOD_META, METHOD_LIST];

    [Inject] public LeaderboardsServiceListResponseSignal ListResponseSignal { get; set; }
    [Inject] public LeaderboardsServiceMetaResponseSignal MetaResponseSignal { get; set; }

    public bool IsListRequestPending { get; private set; }
    public override string ServiceName => SERVICE_NAME;
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise Meta(UiLeaderboardContext context, UiLeaderboardType type)
    {
        m_metaRequest.identification = Identify(context, type);
        return Ask(METHOD_META, m_metaRequest);
    }

    public bool List(UiLeaderboardContext context, UiLeaderboardType type, int offset, int count)
    {
        // This check must come before the fields are written. Otherwise a refused call would
        // change m_lastOffset, and the page under way would be stored in the wrong place.
        if (IsListRequestPending) return false;
        m_pageRequest.identification = Identify(context, type);
        m_pageRequest.offset = m_lastOffset = offset;
        m_pageRequest.count = count;
        // For a page, `HandleResponse` has already cleared the flag, and a listener may have set it again by requesting the next page.
        AnswerWatch.Run<Resp.LeaderBoard>(SERVICE_NAME, METHOD_LIST, SendPageRequest, page => IsListRequestPending &= page != null,
            _ => IsListRequestPending = false);
        // False also when TryAsk declined to send, so the caller learns that no page is coming.
        return IsListRequestPending;
    }

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        switch (response)
        {
            case Resp.LeaderBoard page:
                // Cleared before the dispatch, so that a listener can request the next page at
                // once. That request overwrites m_lastOffset, but this page's offset has by then
                // been read as an argument.
                IsListRequestPending = false;
                ListResponseSignal.Dispatch(page, action, m_lastOffset);
                break;
            case Resp.LeaderBoardInfoResponse info:
                MetaResponseSignal.Dispatch(info, action);
                break;
        }
    }

    /// <summary>
    /// The flag takes the result of TryAsk, so an unsent request does not block later pages.
    /// </summary>
    void SendPageRequest() => IsListRequestPending = TryAsk(METHOD_LIST, m_pageRequest);

    Shr.LeaderBoardIdentification Identify(UiLeaderboardContext context, UiLeaderboardType type)
    {
        m_identification.context = UiEnumHelper.Convert(context);
        m_identification.type = UiEnumHelper.Convert(type);
        return m_identification;
    }
}
