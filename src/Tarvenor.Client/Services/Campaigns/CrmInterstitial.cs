using System.Text.Json.Serialization;

namespace Tarvenor.Services.Campaigns;

/// <summary>The picture of a campaign. Its size is given for 160 dpi.</summary>
public sealed class CrmInterstitial
{
    /// <summary>Null until it is loaded.</summary>
    [JsonIgnore] public Texture? Image { get; set; }
    public string ImageUrl { get; set; } = "";
    /// <summary>The file name; empty until the picture has been saved.</summary>
    public string ImagePath { get; set; } = "";
    /// <summary>Always empty.</summary>
    public string DeviceSize { get; set; } = "";
}
