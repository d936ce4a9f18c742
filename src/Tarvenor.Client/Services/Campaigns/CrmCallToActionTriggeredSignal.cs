namespace Tarvenor.Services.Campaigns;

/// <summary>Raised with a campaign's action when the player has accepted the campaign.</summary>
public sealed class CrmCallToActionTriggeredSignal : Signal<string>;
