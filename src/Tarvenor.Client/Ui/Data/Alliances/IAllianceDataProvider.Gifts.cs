using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Data.Alliances;

/// <summary>Gifts that members got for each other, and the leaderboard of donations.</summary>
public partial interface IAllianceDataProvider
{
    int GetTotalGiftsCount();
    /// <summary>In the order in which they expire.</summary>
    long GetGiftIdAt(int index);
    Resp.AllianceGift? GetGift(long giftId);
    int GetClaimableGiftCount();
    int GetClaimedGiftCount();
    /// <summary>Seconds.</summary>
    float GetGiftRemainingTime(long giftId);
    int GetCurrentlyLoadedGiftsCount();

    /// <param name="useHistory">The board of the last period.</param>
    int GetLeaderBoardEntryCount(bool useHistory);
    bool IsLeaderBoardEntryLoaded(bool useHistory, int index);
    bool GetLeaderBoardData(bool useHistory, int index, out UiPlayerInfo player, out long score, out int rank);
    bool GetOwnLeaderBoardData(out long score, out int rank, out int rankIndex);
    /// <summary>Seconds until the board begins anew.</summary>
    int GetLeaderBoardRemainingTime();
    /// <summary>The first place that is too low for a rank, -1 for none.</summary>
    int GetLeaderBoardFirstNotRankedIndex();
    bool IsLeaderBoardRewardClaimable();
    bool GetClaimableLeaderBoardRewardData(out long score, out int rank);
}
