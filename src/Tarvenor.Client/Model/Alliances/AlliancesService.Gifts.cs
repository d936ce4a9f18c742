/*
 * Asks for gifts and claims them, and does the same for the leaderboard of donations and its
 * reward. Questions go through Ask, and calls that claim or delete go through SendRequest. The
 * promise only tells that the call is over; the data itself arrives through the signals that
 * HandleResponse raises.
 */
namespace Tarvenor.Model.Alliances;

/// <summary>Gifts that members get for each other, and the leaderboard of donations.</summary>
public sealed partial class AlliancesService
{
    public const string METHOD_GIFT_LIST = "list_gifts";
    public const string METHOD_GIFT_REQUEST_UPDATE = "request_giftupdate";
    public const string METHOD_GIFT_CLAIM = "claim_gift";
    public const string METHOD_GIFT_CLAIM_ALL = "claim_gifts";
    public const string METHOD_GIFT_DELETE_EXPIRED_ALL = "delete_expired_gifts";
    public const string METHOD_DIVINEPOWER_LEADERBOARD = "divinepower/leaderboard/list";
    public const string METHOD_DIVINEPOWER_LEADERBOARD_PLAYER_DATA = "divinepower/leaderboard/playerinfo";
    public const string METHOD_DIVINEPOWER_LEADERBOARD_CLAIM_REWARD = "divinepower/leaderboard/claim_reward";
    public const string METHOD_DIVINEPOWER_HISTORY_LEADERBOARD = "divinepower/leaderboard/history/list";

    /// <summary>
    /// Range fills the one request object that the lists of alliances and members use too.
    /// </summary>
    public Promise ListGifts(int startIdx, int count) => Ask(METHOD_GIFT_LIST, Range(startIdx, count));
    /// <summary>
    /// Borrows the claim message just to carry the id. The method name decides what happens, so
    /// this claims nothing.
    /// </summary>
    public Promise RequestGiftUpdate(long giftId) => Ask(METHOD_GIFT_REQUEST_UPDATE, new Req.ClaimGift { id = giftId });
    public Promise ClaimGift(long giftId) => SendRequest(METHOD_GIFT_CLAIM, new Req.ClaimGift { id = giftId });
    public Promise ClaimAllGifts() => SendRequest(METHOD_GIFT_CLAIM_ALL);
    public Promise ClearExpiredGifts() => SendRequest(METHOD_GIFT_DELETE_EXPIRED_ALL);

    /// <summary>
    /// Builds its own range message, as the leaderboard needs no alliance id.
    /// </summary>
    public Promise GetDpDonationLeaderBoard(int start, int count) =>
        Ask(METHOD_DIVINEPOWER_LEADERBOARD, new Req.Range { offset = start, limit = count });
    public Promise GetDpDonationLeaderBoardPlayerData() => Ask(METHOD_DIVINEPOWER_LEADERBOARD_PLAYER_DATA);
    public Promise ClaimDpDonationLeaderBoardReward() => SendRequest(METHOD_DIVINEPOWER_LEADERBOARD_CLAIM_REWARD);
    /// <summary>
    /// The page is nested in pageInfo, since maxRank has to travel beside it.
    /// </summary>
    public Promise GetDpDonationLeaderBoardHistory(int maxRank, int start, int count) => Ask(
        METHOD_DIVINEPOWER_HISTORY_LEADERBOARD,
        new Req.AllianceDivinePowerDonationLeaderBoardHistoryPageRequest { maxRank = maxRank, pageInfo = new() { offset = start, limit = count } });
}
