/*
 * Hides the transport from its users: the methods return nothing, and outcomes arrive through
 * Callbacks, which has to be set before a request.
 */
namespace Tarvenor.Services.Campaigns;

/// <summary>Fetches campaigns and reports the player's reactions to them.</summary>
public interface ICrmNetwork
{
    ICrmNetworkCallbacks? Callbacks { get; set; }

    void GetContent(string language, string deviceType, string platform);
    void PostShown(string targetId, string displayPoint);
    void PostAccept(string targetId, string displayPoint);
    void PostReject(string targetId, string displayPoint);
    void DownloadImageFor(CrmCampaign campaign);
}
