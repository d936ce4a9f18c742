using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Campaigns;

/// A campaign for all players. The row belongs to owner 0, and its key is the campaign's name.
[Table("campaign")]
public sealed class CampaignRow : Row
{
    /// The URL of the picture.
    public string Picture { get; set; } = "";
    /// The action for players who accept, such as "open_inventory".
    public string CallToAction { get; set; } = "none";
    /// Each is "login", "city" or "map".
    public List<string> DisplayPoints { get; set; } = [];
    public long StartsAt { get; set; }
    public long EndsAt { get; set; }
}
