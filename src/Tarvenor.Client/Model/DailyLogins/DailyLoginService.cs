/*
 * Sends the requests for normal and VIP login rewards and takes in their answers, which share the
 * type Resp.DailyLogin. Each answer goes to one of two signals, and after that the promise is
 * resolved with it.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Model.Vip;
using Tarvenor.Net;

namespace Tarvenor.Model.DailyLogins;

/// <summary>Asks for and claims the rewards for logins. One type of answer serves both kinds.</summary>
public sealed class DailyLoginService : TvService, IDailyLoginService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.DailyLogin)];

    /// <summary>
    /// Reused for each claim, so the day is set right before sending.
    /// </summary>
    readonly Req.RewardClaimDaily m_claimRequest = new();

    /// <summary>
    /// Must stay the same string that VipStatus passes to Ask.
    /// </summary>
    public DailyLoginService() => AllowedConcurrentMethods = ["vipstatus"];

    [Inject] public DailyLoginDataReceivedSignal DataReceivedSignal { get; set; }
    [Inject] public VipDailyLoginDataReceivedSignal VipDataReceivedSignal { get; set; }

    public override string ServiceName => "dailylogin";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.DailyLogin> Status() => Ask<Resp.DailyLogin>("status");
    public Promise<Resp.DailyLogin> VipStatus() => Ask<Resp.DailyLogin>("vipstatus");

    public Promise<Resp.DailyLogin> Claim(int day)
    {
        m_claimRequest.day = day;
        return SendRequest<Resp.DailyLogin>("claim", m_claimRequest);
    }

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        if (response is not Resp.DailyLogin state) return;
        // The flag in the answer decides, not the method that was asked, so no record of the
        // pending request is needed to choose the signal.
        if (state.vipReward) VipDataReceivedSignal.Dispatch(state);
        else DataReceivedSignal.Dispatch(state);
        ResolvePromise(state);
    }
}
