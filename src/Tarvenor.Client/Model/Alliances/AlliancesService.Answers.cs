/*
 * Turns each message from the server into a signal, and decides which refusals the alliance
 * screens hear of. HandleResponse picks the signal by the runtime type of the message, passes on
 * the action where the signal has a place for it, and then resolves the promise. The model is not
 * touched here: commands such as AlliancesDataModelUpdateCommand store or remove what was sent.
 * HandleError does the same job for refusals, and its result tells the caller whether the error is
 * dealt with. A new kind of message needs a signal, a case in the switch and an entry in
 * s_associatedResponses.
 */
using Tarvenor.Net;
using Tarvenor.Rules;

namespace Tarvenor.Model.Alliances;

/// <summary>What the server sends about alliances, asked or not.</summary>
public sealed partial class AlliancesService
{
    /// <summary>
    /// These must stay constants, because HandleError matches them in a pattern. Both also stand in
    /// s_nonGenericErrors, without which HandleError would return before it reaches that pattern.
    /// </summary>
    const int ERROR_NAME_DUPLICATE = RefusalCode.ALLIANCE_NAME_TAKEN, ERROR_TAG_DUPLICATE = RefusalCode.ALLIANCE_TAG_TAKEN;

    /// <summary>The alliance screens hear of these refusals, to correct what they show.</summary>
    static readonly int[] s_nonGenericErrors = [ERROR_NAME_DUPLICATE, ERROR_TAG_DUPLICATE, RefusalCode.ALLIANCE_FULL, RefusalCode.ALLIANCE_GONE];

    [Inject] public AlliancesServiceDetailResponseSignal AlliancesServiceDetailResponseSignal { get; set; }
    [Inject] public AlliancesServiceInfoResponseSignal AlliancesServiceInfoResponseSignal { get; set; }
    [Inject] public AlliancesServiceInfoResponseListSignal AlliancesServiceInfoResponseListSignal { get; set; }
    [Inject] public AlliancesServiceMemberListResponseSignal AlliancesServiceMemberListResponseSignal { get; set; }
    [Inject] public AlliancesServiceMembershipStatusNotificationSignal AlliancesServiceMembershipStatusNotificationSignal { get; set; }
    [Inject] public AlliancesServiceGiftsResponseSignal AlliancesServiceGiftsResponseSignal { get; set; }
    [Inject] public AlliancesServiceGiftResponseSignal AlliancesServiceGiftResponseSignal { get; set; }
    /// <summary>
    /// The property and its type have different names here, so look for
    /// AlliancesServiceGiftCountReceivedSignal to find other users of this signal.
    /// </summary>
    [Inject] public AlliancesServiceGiftCountReceivedSignal AlliancesServiceGiftCountResponseSignal { get; set; }
    [Inject] public AlliancesServiceGiftRewardReceivedSignal AlliancesServiceGiftRewardReceivedSignal { get; set; }
    [Inject] public AlliancesServiceInviteRequestsSignal AlliancesServiceInviteRequestsSignal { get; set; }
    [Inject] public AlliancesServiceInviteRequestSignal AlliancesServiceInviteRequestSignal { get; set; }
    [Inject] public AlliancesServiceDivinePowerSignal AlliancesServiceDivinePowerSignal { get; set; }
    [Inject] public AlliancesServiceDivinePowerListSignal AlliancesServiceDivinePowerListSignal { get; set; }
    [Inject] public AllianceErrorResponseSignal AlliancesErrorResponseSignal { get; set; }
    [Inject] public AllianceDPDonationLeaderBoardReceivedSignal AllianceDPDonationLeaderBoardReceivedSignal { get; set; }
    [Inject] public AllianceDPDonationLeaderBoardHistoryReceivedSignal AllianceDPDonationLeaderBoardHistoryReceivedSignal { get; set; }
    [Inject] public AllianceDPDonationLeaderBoardRewardReceivedSignal AllianceDPDonationLeaderBoardRewardReceivedSignal { get; set; }
    [Inject] public AllianceDPDonationLeaderBoardPlayerDataReceivedSignal AllianceDPDonationLeaderBoardPlayerDataReceivedSignal { get; set; }
    [Inject] public AllianceDPDonationLeaderBoardUnboxingRewardsReceivedSignal AllianceDPDonationLeaderBoardUnboxingRewardsReceivedSignal { get; set; }
    [Inject] public AllianceJoinRewardsReceivedSignal AllianceJoinRewardsReceivedSignal { get; set; }

    /// <summary>
    /// A null response or a type without a case raises no signal, but the promise is still
    /// resolved.
    /// </summary>
    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        switch (response)
        {
            case Resp.AllianceDetail detail: AlliancesServiceDetailResponseSignal.Dispatch(detail, action); break;
            case Shr.AllianceInfo info: AlliancesServiceInfoResponseSignal.Dispatch(info, action); break;
            case Shr.AllianceList list:
                // All lists of alliances arrive as the same type, so the address of the request
                // has to tell a search from the others. The offset goes along because UpdateList
                // replaces the old results at 0 and appends at any other value.
                AlliancesServiceInfoResponseListSignal.Dispatch(list.alliances, action, url.Contains(METHOD_SEARCH, StringComparison.Ordinal), list.offset);
                break;
            case Resp.AllianceMemberList members: AlliancesServiceMemberListResponseSignal.Dispatch(members, action); break;
            case Resp.AllianceGifts gifts: AlliancesServiceGiftsResponseSignal.Dispatch(gifts, action); break;
            case Resp.AllianceGiftReward reward: AlliancesServiceGiftRewardReceivedSignal.Dispatch(reward, action); break;
            case Resp.AllianceGift gift: AlliancesServiceGiftResponseSignal.Dispatch(gift, action); break;
            // This signal has no place for the action, so its listeners cannot tell a save from a
            // delete. The same holds for the leaderboard, its history and player data, the
            // unboxing rewards and the join rewards below.
            case Resp.AllianceGiftCount count: AlliancesServiceGiftCountResponseSignal.Dispatch(count); break;
            case Resp.AllianceMembershipStatus status: AlliancesServiceMembershipStatusNotificationSignal.Dispatch(status, action); break;
            case Shr.InviteRequests requests: AlliancesServiceInviteRequestsSignal.Dispatch(requests, action); break;
            case Shr.InviteRequest request: AlliancesServiceInviteRequestSignal.Dispatch(request, action); break;
            case Resp.ActiveAllianceDivinePower power: AlliancesServiceDivinePowerSignal.Dispatch(power, action); break;
            case Resp.ActiveAllianceDivinePowerList powers: AlliancesServiceDivinePowerListSignal.Dispatch(powers, action); break;
            case Resp.AllianceDivinePowerDonationLeaderBoard board: AllianceDPDonationLeaderBoardReceivedSignal.Dispatch(board); break;
            case Resp.AllianceDivinePowerDonationLeaderBoardHistory board: AllianceDPDonationLeaderBoardHistoryReceivedSignal.Dispatch(board); break;
            // Unlike the leaderboard itself, the reward is sent on with its action.
            case Resp.AllianceDivinePowerDonationLeaderBoardReward reward: AllianceDPDonationLeaderBoardRewardReceivedSignal.Dispatch(reward, action); break;
            case Resp.AllianceDivinePowerDonationLeaderBoardPlayerData data: AllianceDPDonationLeaderBoardPlayerDataReceivedSignal.Dispatch(data); break;
            case Resp.AllianceDivinePowerDonationLeaderBoardUnboxingRewards rewards:
                AllianceDPDonationLeaderBoardUnboxingRewardsReceivedSignal.Dispatch(rewards);
                break;
            case Resp.AllianceJoinRewards rewards: AllianceJoinRewardsReceivedSignal.Dispatch(rewards); break;
        }
        // Comes after the switch, so the signal is raised before whoever waits for the promise is
        // told to go on.
        ResolvePromise();
    }

    /// <summary>The screen for names and tags explains double ones itself; all others are also shown in the usual box.</summary>
    protected override bool HandleError(Resp.GameError error)
    {
        // Codes outside the list raise no signal, and false leaves them to the usual handling.
        if (!s_nonGenericErrors.Contains(error.errorCode)) return false;
        AlliancesErrorResponseSignal.Dispatch(error);
        // A taken name or tag gives true. ALLIANCE_FULL and ALLIANCE_GONE give false although
        // their signal has been raised, so the usual handling follows as well.
        return error.errorCode is ERROR_NAME_DUPLICATE or ERROR_TAG_DUPLICATE;
    }
}
