namespace Tarvenor.Services.Campaigns;

/// A campaign: a picture that is shown at a display point and leads to an offer or a screen.
public interface ICrmCampaign
{
    string Id { get; }
    /// The campaign's id, also used in reports.
    string TargetId { get; }
    CrmInterstitial Interstitial { get; }
    /// The action that is triggered when the player accepts the campaign.
    string CallToAction { get; }
    int RemainingActiveTimeInSeconds { get; }
    bool IsAcceptOnView { get; }
}
