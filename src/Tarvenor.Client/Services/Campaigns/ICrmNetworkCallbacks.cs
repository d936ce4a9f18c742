namespace Tarvenor.Services.Campaigns;

/// Hears what an `ICrmNetwork` brings.
public interface ICrmNetworkCallbacks
{
    void ContentReceived(IReadOnlyList<CrmContent>? content);
    void ImageDownloadSuccess(byte[] image, CrmCampaign campaign);
    void ImageDownloadFailed(CrmCampaign campaign, string error);
}
