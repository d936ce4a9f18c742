/*
 * Takes the answers to requests; the picture methods also get the campaign, so that parallel
 * downloads can be told apart.
 */
namespace Tarvenor.Services.Campaigns;

/// <summary>Receives the results of an `ICrmNetwork`.</summary>
public interface ICrmNetworkCallbacks
{
    void ContentReceived(IReadOnlyList<CrmContent>? content);
    void CrmRequestFailed(string error);
    void ImageDownloadSuccess(byte[] image, CrmCampaign campaign);
    void ImageDownloadFailed(CrmCampaign campaign, string error);
}
