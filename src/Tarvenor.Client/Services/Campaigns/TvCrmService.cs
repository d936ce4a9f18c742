/*
 * Implements ICrmNetwork on top of TvService. GetContent and the reactions are sent as typed
 * requests, and HandleResponse converts a campaign list into the same CrmContent records that
 * CrmNetwork produces, so receivers need not know the source. Pictures bypass this route and use
 * CoreNetworkHttp.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;
using Tarvenor.Net.Http;

namespace Tarvenor.Services.Campaigns;

/// <summary>Fetches campaigns from the game server, and their pictures from the addresses that it names.</summary>
public sealed class TvCrmService : TvService, ITvCrmService
{
    const string METHOD_GET_CONTENT = "contents", METHOD_POST_SHOWN = "content/shown",
        METHOD_POST_ACCEPT = "content/accept", METHOD_POST_REJECT = "content/reject";

    /// <summary>
    /// Shared by all instances, so reading AssociatedResponses allocates nothing.
    /// </summary>
    static readonly Type[] s_associatedResponses = [typeof(Resp.CrmContentList)];

    [Inject] public ICoreNetworkHttp CoreNetworkHttp { get; set; }

    public ICrmNetworkCallbacks? Callbacks { get; set; }

    public override string ServiceName => "core/api/crm";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public void GetContent(string language, string deviceType, string platform) =>
        Ask(METHOD_GET_CONTENT, new Req.CrmGetContent { locale = language, deviceType = deviceType, platform = platform });

    public void PostShown(string targetId, string displayPoint) => Post(METHOD_POST_SHOWN, targetId, displayPoint);
    public void PostAccept(string targetId, string displayPoint) => Post(METHOD_POST_ACCEPT, targetId, displayPoint);
    public void PostReject(string targetId, string displayPoint) => Post(METHOD_POST_REJECT, targetId, displayPoint);
    /// <summary>
    /// Uses the general HTTP client because CrmPictures.Download requires an absolute address,
    /// which may be on another host.
    /// </summary>
    public void DownloadImageFor(CrmCampaign campaign) => CrmPictures.Download(CoreNetworkHttp, campaign, Callbacks);

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        // Any other response, including null, is ignored without a callback.
        if (response is not Resp.CrmContentList list) return;
        // The arguments are positional and many are strings, so swapping two of them would still
        // compile; keep them in the order of CrmContent's parameters.
        Callbacks?.ContentReceived([.. list.crmContentList.Select(item => new CrmContent(item.id, item.targetId, item.priority, item.displayPoints,
            item.acceptOnView, item.imageLocation, item.cta, item.validFrom, item.validTo))]);
    }

    void Post(string method, string targetId, string displayPoint) =>
        SendRequest(method, new Req.CrmInteraction { targetId = targetId, displayPoint = displayPoint });
}
