using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Campaigns;

/// <summary>A campaign for all players. The row belongs to owner 0, and its key is the campaign's name.</summary>
[Table("campaign")]
public sealed class CampaignRow : Row
{
    /// <summary>The URL of the picture.</summary>
    public string Picture { get; set; } = "";
    /// <summary>The action for players who accept, such as "open_inventory".</summary>
    public string CallToAction { get; set; } = "none";
    /// <summary>Each is "login", "city" or "map".</summary>
    public List<string> DisplayPoints { get; set; } = [];
    public long StartsAt { get; set; }
    public long EndsAt { get; set; }
}
