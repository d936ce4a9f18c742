using System.Text.Json.Serialization;

namespace Tarvenor.Services.Campaigns;

/// The picture of a campaign. Its size is given for 160 dpi.
public sealed class CrmInterstitial
{
    /// Null until it is loaded.
    [JsonIgnore] public Texture? Image { get; set; }
    public string ImageUrl { get; set; } = "";
    /// The file name; empty until the picture has been saved.
    public string ImagePath { get; set; } = "";
    /// Always empty.
    public string DeviceSize { get; set; } = "";
}
