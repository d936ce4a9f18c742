namespace Tarvenor.Services.Campaigns;

/// Something that the makers want to show to the player.
public interface ICrmCampaign
{
    CrmInterstitial Interstitial { get; }
    /// Where it leads whoever accepts it.
    string CallToAction { get; }
}
