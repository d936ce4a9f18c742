using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Outside;

/// There are no campaigns.
[GameService("core/api/crm")]
sealed class CampaignService
{
    [Method("contents")]
    Answer Contents() => new Resp.CrmContentList();
}
