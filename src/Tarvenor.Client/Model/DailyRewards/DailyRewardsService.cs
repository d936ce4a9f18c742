/*
 * Sends the claim for a tier, and sorts four types of server message into one signal each, passing
 * the server action along. It keeps no state of the day; the commands bound to the signals act on
 * the messages.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.DailyRewards;

/// <summary>Claims daily rewards, and takes in what the server counts.</summary>
public sealed class DailyRewardsService : TvService, IDailyRewardsService
{
    const string SERVICE_NAME = "daily", METHOD_CLAIM = "player/activity/claim";

    /// <summary>The whole state comes at midnight.</summary>
    static readonly Type[] s_associatedResponses =
        [
            typeof(Resp.DailyPlayerActivity), typeof(Resp.DailyPlayerActivityMilestone), typeof(Resp.DailyPlayerActivityRewards),
            typeof(Resp.DailyPlayerActivityDynamicData),
        ];
    /// <summary>
    /// One object serves the claims of all instances, so it holds whichever index was set last.
    /// </summary>
    static readonly Req.Milestone s_claimRequest = new();

    [Inject] public DailyRewardsActivityReceivedSignal ActivityReceivedSignal { get; set; }
    [Inject] public DailyRewardsMilestoneReceivedSignal MilestoneReceivedSignal { get; set; }
    [Inject] public DailyRewardsRewardsReceivedSignal RewardsReceivedSignal { get; set; }
    [Inject] public DailyRewardsDynamicDataReceivedSignal DynamicDataReceivedSignal { get; set; }

    public override string ServiceName => SERVICE_NAME;
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise ClaimTier(int tier)
    {
        // Tiers count from 0 here but from 1 on the server: tier 0 is sent as index 1.
        s_claimRequest.index = tier + 1;
        return SendRequest(METHOD_CLAIM, s_claimRequest);
    }

    /// <summary>
    /// The || tries one signal after the other and stops at the first call that returns true. A
    /// type added to s_associatedResponses also needs its own call in this chain.
    /// </summary>
    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url) =>
        _ = DispatchResponse(response, action, ActivityReceivedSignal)
            || DispatchResponse(response, action, MilestoneReceivedSignal)
            || DispatchResponse(response, action, RewardsReceivedSignal)
            || DispatchResponse(response, action, DynamicDataReceivedSignal);
}
