using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Outside;

/// There are no campaigns.
[GameService("core/api/crm")]
sealed class CampaignService
{
    // STAND-IN(shop): the list is always empty.
    [Method("contents")]
    Answer Contents() => new Resp.CrmContentList();
}
