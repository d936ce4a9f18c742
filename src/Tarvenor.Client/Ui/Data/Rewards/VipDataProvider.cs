/*
 * Derives the player's VIP time, level progress and login streak from player data, startup
 * definitions, the streak model and the server's clock.
 */
using Tarvenor.Frame.Prefs;
using Tarvenor.Model.Vip;
using Tarvenor.Ui.Data.Definitions;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Data.Times;

namespace Tarvenor.Ui.Data.Rewards;

/// <summary>Reads the player's standing as a VIP.</summary>
public sealed class VipDataProvider : IVipDataProvider
{
    const int SECONDS_PER_DAY = 86400;

    [Inject] public IStartupDataProvider StartupDataProvider { get; set; }
    [Inject] public IServerTimeDataProvider ServerTimeDataProvider { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }
    [Inject] public VipDailyLoginModel VipDailyLoginModel { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }

    public bool IsActive() => ServerTimeDataProvider.IsTimeInTheFuture(PlayerDataProvider.GetVipActiveUntil());
    /// <summary>
    /// An end below 1 means that there never was one. Otherwise the difference may go negative: an
    /// end of 1000 at time 1060 gives -60.
    /// </summary>
    public int GetRemainingTime() => PlayerDataProvider.GetVipActiveUntil() is >= 1 and var end ? (int)(end - ServerTimeDataProvider.CurrentTime) : -1;

    public float GetLevelProgress()
    {
        // The highest level has no next threshold to measure against.
        if (IsAtMaxVipLevel()) return 0;
        int level = PlayerDataProvider.GetVipLevel(), from = GetRequiredPointsForLevel(level), to = GetRequiredPointsForLevel(level + 1);
        // Equal thresholds would divide by zero, so they give the middle. With thresholds 100 and
        // 300, 150 points give 0.25; the cast prevents integer division.
        return from == to ? 0.5f : (PlayerDataProvider.GetVipPoints() - from) / (float)(to - from);
    }

    /// <summary>
    /// A level without data requires 0 points.
    /// </summary>
    public int GetRequiredPointsForLevel(int level) => StartupDataProvider.GetVipLevelData(level)?.requiredPoints ?? 0;
    public int GetMaxVipLevel() => StartupDataProvider.GetVipMaxLevel();
    public bool IsAtMaxVipLevel() => PlayerDataProvider.GetVipLevel() >= GetMaxVipLevel();
    public bool IsLoginStreakDataValid() => VipDailyLoginModel.IsCurrentDataLoaded();
    public long GetNextLoginStreakRewardClaimableAt() => VipDailyLoginModel.GetNextRewardClaimableAt();
    public int GetCurrentClaimedLoginStreakDay() => VipDailyLoginModel.GetCurrentClaimedDay();
    public int GetUnlockLevel(UiModifierTarget target) => StartupDataProvider.GetVipFeatures().GetUnlockLevel(target);
    /// <summary>
    /// Shows the popup if the last one came more than a day before the next claim time. If that is
    /// 200000, the limit is 113600: a popup at 100000 allows another, one at 120000 does not.
    /// </summary>
    public bool ShouldShowLoginStreakPopup() =>
        PlayerDataProvider.GetVipLevel() >= 1 && TvPlayerPrefs.LastVipLoginStreakPopupTime < GetNextLoginStreakRewardClaimableAt() - SECONDS_PER_DAY;
}
