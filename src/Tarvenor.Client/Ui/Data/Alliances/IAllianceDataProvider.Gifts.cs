using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Data.Alliances;

/// Gifts that members got for each other, and the leaderboard of donations.
public partial interface IAllianceDataProvider
{
    int GetTotalGiftsCount();
    /// In the order in which they expire.
    long GetGiftIdAt(int index);
    Resp.AllianceGift? GetGift(long giftId);
    int GetClaimableGiftCount();
    int GetClaimedGiftCount();
    /// Seconds.
    float GetGiftRemainingTime(long giftId);
    int GetCurrentlyLoadedGiftsCount();

    /// <param name="useHistory">The board of the last period.</param>
    int GetLeaderBoardEntryCount(bool useHistory);
    bool IsLeaderBoardEntryLoaded(bool useHistory, int index);
    bool GetLeaderBoardData(bool useHistory, int index, out UiPlayerInfo player, out long score, out int rank);
    bool GetOwnLeaderBoardData(out long score, out int rank, out int rankIndex);
    /// Seconds until the board begins anew.
    int GetLeaderBoardRemainingTime();
    /// The first place that is too low for a rank, -1 for none.
    int GetLeaderBoardFirstNotRankedIndex();
    bool IsLeaderBoardRewardClaimable();
    bool GetClaimableLeaderBoardRewardData(out long score, out int rank);
}
