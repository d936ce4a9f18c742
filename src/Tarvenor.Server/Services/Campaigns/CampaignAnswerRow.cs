using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Campaigns;

/// The player has answered the campaign that is the key.
[Table("campaignAnswer")]
public sealed class CampaignAnswerRow : Row
{
    public bool IsAccepted { get; set; }
}
