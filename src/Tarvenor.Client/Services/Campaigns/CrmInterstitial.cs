using System.Text.Json.Serialization;

namespace Tarvenor.Services.Campaigns;

/// The picture of a campaign, made for a screen of 160 dots per inch.
public sealed class CrmInterstitial
{
    public CrmInterstitial() { }
    public CrmInterstitial(Texture image) => Image = image;

    /// Null until it is loaded.
    [JsonIgnore] public Texture? Image { get; set; }
    public string ImageUrl { get; set; } = "";
    /// The name of its file. Empty until it is saved.
    public string ImagePath { get; set; } = "";
    /// Always empty.
    public string DeviceSize { get; set; } = "";
}
