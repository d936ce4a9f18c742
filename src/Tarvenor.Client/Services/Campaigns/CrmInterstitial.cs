namespace Tarvenor.Services.Campaigns;

/// The picture of a campaign, made for a screen of 160 dots per inch.
public sealed record CrmInterstitial(Texture Image);
