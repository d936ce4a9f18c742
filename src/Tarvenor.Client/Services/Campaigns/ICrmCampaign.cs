namespace Tarvenor.Services.Campaigns;

/// A campaign: a picture that is shown at a display point and leads to an offer or a screen.
public interface ICrmCampaign
{
    string Id => "";
    /// The campaign's id, also used in reports.
    string TargetId => "";
    CrmInterstitial Interstitial { get; }
    /// The action that is triggered when the player accepts the campaign.
    string CallToAction { get; }
    int RemainingActiveTimeInSeconds => int.MaxValue;
    bool IsAcceptOnView => false;
}
