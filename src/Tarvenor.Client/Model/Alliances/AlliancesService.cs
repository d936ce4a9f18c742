using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

// STAND-IN(alliances): the service drops its answers and pushes, and most of its requests are missing.
/// Asks about alliances.
public sealed partial class AlliancesService() : ComingService(
    "alliance",
    typeof(Shr.AllianceInfo), typeof(Resp.AllianceDetail), typeof(Shr.AllianceList), typeof(Resp.AllianceMemberList),
    typeof(Resp.AllianceGifts), typeof(Resp.AllianceGiftReward), typeof(Resp.AllianceGift), typeof(Resp.AllianceGiftCount),
    typeof(Shr.InviteRequests), typeof(Shr.InviteRequest), typeof(Resp.AllianceMembershipStatus),
    typeof(Resp.ActiveAllianceDivinePower), typeof(Resp.ActiveAllianceDivinePowerList),
    typeof(Resp.AllianceDivinePowerDonationLeaderBoard), typeof(Resp.AllianceDivinePowerDonationLeaderBoardHistory),
    typeof(Resp.AllianceDivinePowerDonationLeaderBoardReward), typeof(Resp.AllianceDivinePowerDonationLeaderBoardPlayerData),
    typeof(Resp.AllianceDivinePowerDonationLeaderBoardUnboxingRewards), typeof(Resp.AllianceJoinRewards)), IAlliancesService
{
    public Promise EditLanguage(string languageFlag) => SendRequest("management/edit_language_flag", new Req.LanguageFlag { languageFlag = languageFlag });
    public Promise<Resp.AllianceDetail> Detail(int allianceId) => SendRequest<Resp.AllianceDetail>("detail", new Req.Alliance { id = allianceId });
    public Promise ClearExpiredGifts() => SendRequest("delete_expired_gifts");

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        if (response is Resp.AllianceDetail detail) ResolvePromise(detail);
        else if (!HandleDivinePowers(response, action)) base.HandleResponse(response, action, headers, url);
    }
}
