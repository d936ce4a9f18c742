using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Campaigns;

/// A campaign that all players see. It belongs to owner 0, and its key names it.
[Table("campaign")]
public sealed class CampaignRow : Row
{
    /// Where its picture can be downloaded.
    public string Picture { get; set; } = "";
    /// What a player who accepts it is led to, such as "open_inventory".
    public string CallToAction { get; set; } = "none";
    /// "login", "city" or "map".
    public List<string> DisplayPoints { get; set; } = [];
    public long StartsAt { get; set; }
    public long EndsAt { get; set; }
}
