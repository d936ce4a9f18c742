/*
 * Names the alliance service, lists the types of message it handles and says which of its methods
 * may run side by side. Its public methods build a request and pass it to SendRequest or Ask, and
 * the answers come back through HandleResponse or HandleError.
 */
using Tarvenor.Frame.Services;

namespace Tarvenor.Model.Alliances;

/// <summary>Sends the player's requests about alliances, and raises a signal for each answer and push.</summary>
public sealed partial class AlliancesService : TvService, IAlliancesService
{
    public const string SERVICE_NAME = "alliance";

    /// <summary>
    /// Keep this in step with the switch in HandleResponse: a type listed here without a case there
    /// would raise no signal.
    /// </summary>
    static readonly Type[] s_associatedResponses =
    [
        typeof(Shr.AllianceInfo), typeof(Resp.AllianceDetail), typeof(Shr.AllianceList), typeof(Resp.AllianceMemberList),
        typeof(Resp.AllianceGifts), typeof(Resp.AllianceGiftReward), typeof(Resp.AllianceGift), typeof(Resp.AllianceGiftCount),
        typeof(Shr.InviteRequests), typeof(Shr.InviteRequest), typeof(Resp.AllianceMembershipStatus),
        typeof(Resp.ActiveAllianceDivinePower), typeof(Resp.ActiveAllianceDivinePowerList),
        typeof(Resp.AllianceDivinePowerDonationLeaderBoard), typeof(Resp.AllianceDivinePowerDonationLeaderBoardHistory),
        typeof(Resp.AllianceDivinePowerDonationLeaderBoardReward), typeof(Resp.AllianceDivinePowerDonationLeaderBoardPlayerData),
        typeof(Resp.AllianceDivinePowerDonationLeaderBoardUnboxingRewards), typeof(Resp.AllianceJoinRewards),
    ];

    /// <summary>
    /// Nearly all of these only read. METHOD_GIFT_CLAIM is the one that changes something, so
    /// several gifts can be claimed without waiting for each answer.
    /// </summary>
    public AlliancesService() => AllowedConcurrentMethods =
    [
        METHOD_MEMBERS_RANGE, METHOD_DETAIL, METHOD_LIST, METHOD_SUGGESTED_ALLIANCES, METHOD_GIFT_CLAIM, METHOD_GIFT_LIST, METHOD_INVITEREQUEST_LIST,
        METHOD_INVITEREQUEST_LIST_SENT, METHOD_DIVINEPOWER_LEADERBOARD, METHOD_DIVINEPOWER_LEADERBOARD_PLAYER_DATA, METHOD_DIVINEPOWER_HISTORY_LEADERBOARD,
    ];

    public override string ServiceName => SERVICE_NAME;
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;
}
