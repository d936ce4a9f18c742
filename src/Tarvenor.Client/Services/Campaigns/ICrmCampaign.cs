namespace Tarvenor.Services.Campaigns;

/// <summary>A campaign: a picture that is shown at a display point and leads to an offer or a screen.</summary>
public interface ICrmCampaign
{
    string Id { get; }
    /// <summary>The campaign's id, also used in reports.</summary>
    string TargetId { get; }
    CrmInterstitial Interstitial { get; }
    /// <summary>The action that is triggered when the player accepts the campaign.</summary>
    string CallToAction { get; }
    int RemainingActiveTimeInSeconds { get; }
    bool IsAcceptOnView { get; }
}
