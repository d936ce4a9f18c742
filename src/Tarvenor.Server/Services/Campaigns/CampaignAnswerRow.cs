using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Campaigns;

/// <summary>A player's response to a campaign. The key is the campaign's.</summary>
[Table("campaignAnswer")]
public sealed class CampaignAnswerRow : Row
{
    public bool IsAccepted { get; set; }
}
