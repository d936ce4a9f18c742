using Tarvenor.Services.Campaigns;

namespace Tarvenor.Gallery.Samples;

/// A campaign that praises the city.
sealed class SampleCampaign : ICrmCampaign
{
    public CrmInterstitial Interstitial { get; } = new(BuiltIn.Load<Texture>("pictures/river_city")!);
    public string CallToAction => "city";
}
