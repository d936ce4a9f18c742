namespace Tarvenor.Services.Campaigns;

/// The player has accepted a campaign; where it leads.
public sealed class CrmCallToActionTriggeredSignal : Signal<string>;
