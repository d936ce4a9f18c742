namespace Tarvenor.Services.Campaigns;

/// Raised with a campaign's action when the player has accepted the campaign.
public sealed class CrmCallToActionTriggeredSignal : Signal<string>;
