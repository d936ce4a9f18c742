/*
 * Offers each player the campaigns that are running now and that the player has not answered.
 * Campaigns are shared rows of owner 0, while an answer is a row of the player under the same key,
 * so its mere existence hides the campaign, whether it was accepted or rejected.
 */
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.Services.Campaigns;

/// <summary>Sends campaigns to players who have not responded to them yet. A new world has none.</summary>
[GameService("core/api/crm")]
sealed class CampaignService(World world)
{
    const long EVERYBODY = 0;

    /// <summary>
    /// A campaign is visible from StartsAt up to, but not including, EndsAt.
    /// </summary>
    [Method("contents")]
    Answer Contents(long player) => new Resp.CrmContentList
    {
        crmContentList =
        [
            .. world.Table<CampaignRow>().Of(EVERYBODY)
                .Where(row => row.StartsAt <= world.Now && row.EndsAt > world.Now && world.Table<CampaignAnswerRow>().Get(player, row.Key) == null)
                .Select(row => new Resp.CrmContent
                {
                    id = row.Key,
                    targetId = row.Key,
                    cta = row.CallToAction,
                    displayPoints = row.DisplayPoints,
                    imageLocation = row.Picture,
                    validFrom = DateOf(row.StartsAt),
                    validTo = DateOf(row.EndsAt),
                }),
        ],
    };

    /// <summary>
    /// Being shown is not recorded, so the campaign is offered again until the player accepts or
    /// rejects it.
    /// </summary>
    [Method("content/shown")]
    Answer Shown() => Answer.Ack;

    [Method("content/accept")]
    Answer Accept(long player, Req.CrmInteraction request) => Note(player, request, isAccepted: true);

    [Method("content/reject")]
    Answer Reject(long player, Req.CrmInteraction request) => Note(player, request, isAccepted: false);

    Answer Note(long player, Req.CrmInteraction request, bool isAccepted)
    {
        // Answers are stored only for campaigns that exist, but the campaign's period is not
        // checked.
        if (world.Table<CampaignRow>().Get(EVERYBODY, request.targetId) == null) throw Refusal.UnknownId();
        world.Table<CampaignAnswerRow>().Add(player, request.targetId, new() { IsAccepted = isAccepted });
        return Answer.Ack;
    }

    /// <summary>
    /// Gives the round-trip format in UTC: 0 becomes 1970-01-01T00:00:00.0000000+00:00.
    /// </summary>
    static string DateOf(long seconds) => DateTimeOffset.FromUnixTimeSeconds(seconds).ToString("O");
}
