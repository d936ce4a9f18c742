/*
 * Holds the last login reward state and, beside it, the time of the next claim, which can also be
 * moved alone. Both setters store their values before they dispatch, so listeners already read the
 * new ones.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.ServerTime;

namespace Tarvenor.Model.Vip;

/// <summary>Rewards for days on which a VIP logs in.</summary>
public sealed class VipDailyLoginModel : TvModel
{
    Resp.DailyLogin? m_currentState;
    long m_nextRewardClaimableAt;

    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public VipDailyLoginModelChangedSignal VipDailyLoginModelChangedSignal { get; set; }
    [Inject] public VipCheckToShowLoginStreakSignal VipCheckToShowLoginStreakSignal { get; set; }

    public void UpdateState(Resp.DailyLogin state)
    {
        // The previous response is recycled here, so nobody may keep using it after the next
        // update.
        if (m_currentState != null) RecycleResponseObject(m_currentState);
        m_currentState = state;
        m_nextRewardClaimableAt = state.nextRewardClaimableAt;
        VipDailyLoginModelChangedSignal.Dispatch();
        VipCheckToShowLoginStreakSignal.Dispatch();
    }

    public void UpdateNextRewardClaimableAt(long time)
    {
        // An unchanged time stays silent. A new one is kept in the field only, and m_currentState
        // retains the time it came with.
        if (time == m_nextRewardClaimableAt) return;
        m_nextRewardClaimableAt = time;
        VipDailyLoginModelChangedSignal.Dispatch();
    }

    public long GetNextRewardClaimableAt() => m_nextRewardClaimableAt;
    public int GetCurrentClaimedDay() => m_currentState?.claimedDay ?? 0;
    /// <summary>False once the next reward is due: then the state has to be requested again.</summary>
    public bool IsCurrentDataLoaded() => m_currentState != null && m_nextRewardClaimableAt >= ServerTimeModel.CurrentTime;
}
