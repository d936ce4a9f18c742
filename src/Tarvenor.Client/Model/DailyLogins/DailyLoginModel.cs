/*
 * Holds the reward table, handed over by Initialize, and the player's latest login state.
 * UpdateState replaces that state, then sets the claim time and raises the change signal once,
 * when both are in place. Until a state has come, the claimed day is 0 and GetReward gives null,
 * even if the table is there.
 */
using Tarvenor.Frame;

namespace Tarvenor.Model.DailyLogins;

/// <summary>Rewards for days on which the player logs in.</summary>
public sealed class DailyLoginModel : TvModel
{
    /// <summary>
    /// The index is the day less 1, and inside it the player's bracket less 1: day 3 in bracket 2
    /// reads [2] and there [1].
    /// </summary>
    List<Resp.DailyLoginRewards> m_bracketedRewardsPerDay = [];
    Resp.DailyLogin? m_currentDailyLoginState;
    /// <summary>
    /// Kept apart from the state, so that it can move without a new answer from the server.
    /// </summary>
    long m_nextRewardClaimableAt;

    [Inject] public DailyLoginModelChangedSignal DailyLoginModelChangedSignal { get; set; }

    public void Initialize(List<Resp.DailyLoginRewards> bracketedRewardsPerDay) => m_bracketedRewardsPerDay = bracketedRewardsPerDay;

    public void UpdateState(Resp.DailyLogin state)
    {
        // The old state is given up for recycling here, so no caller should hold on to it.
        if (m_currentDailyLoginState != null) RecycleResponseObject(m_currentDailyLoginState);
        m_currentDailyLoginState = state;
        UpdateNextRewardClaimableAt(state.nextRewardClaimableAt);
    }

    public void UpdateNextRewardClaimableAt(long time) => SetNextRewardClaimableAt(time, dispatchSignal: true);

    /// <param name="dispatchSignal">False if the caller has more to change, and then raises the signal itself.</param>
    public void SetNextRewardClaimableAt(long time, bool dispatchSignal)
    {
        m_nextRewardClaimableAt = time;
        if (dispatchSignal) DailyLoginModelChangedSignal.Dispatch();
    }

    public long GetNextRewardClaimableAt() => m_nextRewardClaimableAt;
    public int GetCurrentClaimedDay() => m_currentDailyLoginState?.claimedDay ?? 0;
    public bool IsCurrentDataLoaded() => m_currentDailyLoginState != null;
    public int GetCycleDayCount() => m_bracketedRewardsPerDay.Count;

    /// <summary>The reward for a day, counted from 1.</summary>
    public Resp.Reward? GetReward(int day) => m_currentDailyLoginState == null
        ? null : m_bracketedRewardsPerDay.ElementAtOrDefault(day - 1)?.bracketReward.ElementAtOrDefault(m_currentDailyLoginState.bracket - 1);
}
