using Tarvenor.Services.Campaigns;

namespace Tarvenor.Gallery.Samples;

/// A sample campaign with a picture of the city.
sealed class SampleCampaign : ICrmCampaign
{
    public CrmInterstitial Interstitial { get; } = new(BuiltIn.Load<Texture>("pictures/river_city")!);
    public string CallToAction => "city";
}
