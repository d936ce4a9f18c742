namespace Tarvenor.Services.Campaigns;

/// Something that the makers want to show to the player.
public interface ICrmCampaign
{
    string Id => "";
    /// Tells it from others, also in reports.
    string TargetId => "";
    CrmInterstitial Interstitial { get; }
    /// Where it leads whoever accepts it.
    string CallToAction { get; }
    int RemainingActiveTimeInSeconds => int.MaxValue;
    bool IsAcceptOnView => false;
}
