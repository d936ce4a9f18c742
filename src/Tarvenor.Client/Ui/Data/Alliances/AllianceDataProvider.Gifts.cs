/*
 * Passes gift and leaderboard queries on to their models, turns timestamps into remaining time,
 * and adds up the counters for the alliance buttons. The counters nest: the value for the alliance
 * button includes that of the research button, which in turn includes an unclaimed leaderboard
 * reward. Nothing is stored here, so each call reflects the models and the server time at that
 * moment.
 */
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Data.Alliances;

/// <summary>Gifts, the leaderboard of donations, and what the buttons to the alliance's screens count.</summary>
public sealed partial class AllianceDataProvider
{
    public int GetTotalGiftsCount() => AllianceGiftsDataModel.GetTotalGiftCount();
    public long GetGiftIdAt(int index) => AllianceGiftsDataModel.GetGiftAt(index)?.id ?? -1;
    public Resp.AllianceGift? GetGift(long giftId) => AllianceGiftsDataModel.GetGift(giftId);
    public int GetClaimableGiftCount() => AllianceGiftsDataModel.ClaimableGiftsCount;
    public int GetClaimedGiftCount() => AllianceGiftsDataModel.ClaimedGiftsCount;
    public float GetGiftRemainingTime(long giftId) => GetGift(giftId) is { } gift ? (float)Math.Max(0, gift.expiresAt - ServerTime.CurrentTimeDouble) : 0;
    public int GetCurrentlyLoadedGiftsCount() => AllianceGiftsDataModel.GetCurrentlyLoadedGiftsCount();

    public int GetLeaderBoardEntryCount(bool useHistory) => AlliancesDataModel.GetLeaderBoardEntryCount(useHistory);
    public bool IsLeaderBoardEntryLoaded(bool useHistory, int index) => AlliancesDataModel.IsLeaderBoardEntryLoaded(useHistory, index);
    public bool GetLeaderBoardData(bool useHistory, int index, out UiPlayerInfo player, out long score, out int rank)
    {
        bool isInside = AlliancesDataModel.GetLeaderBoardEntry(useHistory, index, out var info, out score, out rank);
        player = new(info);
        return isInside;
    }

    /// <summary>
    /// Without an entry for the player, rankIndex is -1, as 0 would point to the first entry.
    /// </summary>
    public bool GetOwnLeaderBoardData(out long score, out int rank, out int rankIndex)
    {
        var data = AlliancesDataModel.GetLeaderBoardPlayerData();
        (score, rank, rankIndex) = data == null ? (0, 0, -1) : (data.generatedProgress, data.rank, data.index);
        return data != null;
    }

    /// <summary>
    /// Goes negative once the reset time has passed, and is 0 without data. The clamp only keeps
    /// the cast to int from overflowing.
    /// </summary>
    public int GetLeaderBoardRemainingTime() =>
        AlliancesDataModel.GetLeaderBoardPlayerData() is { } data
            ? (int)Math.Clamp(data.leaderBoardResetTime - ServerTime.CurrentTime, int.MinValue, int.MaxValue) : 0;

    /// <summary>
    /// Finds where the entries with too low a score begin, provided that scores fall as the index
    /// rises. If entries 0 and 1 reach the minimum, 2 is not loaded and 3 falls short, the result
    /// is 2, right after the last loaded entry that qualifies. It is -1 if no loaded entry falls
    /// short.
    /// </summary>
    public int GetLeaderBoardFirstNotRankedIndex()
    {
        int next = 0;
        for (int i = 0; i < GetLeaderBoardEntryCount(false); i++)
        {
            if (!IsLeaderBoardEntryLoaded(false, i)) continue;
            GetLeaderBoardData(false, i, out _, out long score, out _);
            if (score < StartupData.AllianceLeaderBoardMinScore) return next;
            next = i + 1;
        }
        return -1;
    }

    public bool IsLeaderBoardRewardClaimable() =>
        FeatureFlagDataProvider.ADPDonationLeaderboardsEnabled() && GetClaimableLeaderBoardRewardData(out _, out _);

    public bool GetClaimableLeaderBoardRewardData(out long score, out int rank)
    {
        var reward = AlliancesDataModel.GetLeaderBoardHistoryRewardData();
        // A missing reward makes this comparison false, so reward is read below only if it exists.
        // At exactly validUntil the reward can still be claimed.
        bool isValid = reward?.validUntil >= ServerTime.CurrentTime;
        (score, rank) = isValid ? (reward!.generatedProgress, reward.rank) : (0, 0);
        return isValid;
    }

    /// <summary>Without an alliance, a 1 invites the player to look at the screen once.</summary>
    public int GetAllianceActionButtonCounterValue()
    {
        if (!IsPartOfAlliance()) return TvPlayerPrefs.HasVisitedAllianceScreen ? 0 : 1;
        return HelpRequestsDataProvider.GetIncomingHelpRequestCount() + GetClaimableGiftCount() + GetJoinRequestCount()
            + RallyInfoDataProvider.GetUnseenRallyCount() + GetAllianceResearchActionButtonCounterValue();
    }

    /// <summary>
    /// At most 3, since each part adds 0 or 1: CountReady tells whether research can start, not how
    /// many could.
    /// </summary>
    public int GetAllianceResearchActionButtonCounterValue() =>
        GetADPReadyToResearchCount() + GetABDPReadyToResearchCount() + GetAllianceLeaderboardUnclaimedRewardsCount();

    public int GetADPReadyToResearchCount() => CountReady(UiDivinePowerGroup.Alliance);
    public int GetABDPReadyToResearchCount() => CountReady(UiDivinePowerGroup.AllianceBuilding);
    public int GetAllianceLeaderboardUnclaimedRewardsCount() => IsLeaderBoardRewardClaimable() ? 1 : 0;

    int CountReady(UiDivinePowerGroup group) => DivinePowersDataProvider.CanStartResearchAllianceDivinePower(group) ? 1 : 0;
}
