using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// <summary>Everything that alliances and their members ask of the server. Each promise is kept when the next answer has arrived.</summary>
public interface IAlliancesService : IService
{
    /// <param name="ankhsCost">The price that the player has seen, 0 if founding is free.</param>
    Promise Create(string name, string tag, int ankhsCost);
    Promise Edit(string name, string tag);
    Promise EditDescription(string? description);
    /// <summary>For members only.</summary>
    Promise EditInternalDescription(string? description);
    Promise EditLanguage(string languageFlag);
    /// <summary>Joining a locked alliance needs a request.</summary>
    Promise SetLocked(bool locked);
    Promise Disband();

    Promise Join(int allianceId);
    Promise RequestInvite(int allianceId);
    Promise Leave();
    Promise JoinRequestAccept(long requestId);
    Promise JoinRequestReject(long requestId);
    /// <summary>Requests to join the player's alliance.</summary>
    Promise ListJoinRequests();
    /// <summary>The player's own requests.</summary>
    Promise ListSentJoinRequests();

    Promise KickMember(int memberId, string message);
    Promise PromoteMember(int memberId);
    Promise DemoteMember(int memberId);
    Promise TransferLeadership(int memberId);

    Promise List(int count);
    Promise ListSuggested(int count, string language);
    Promise Search(string query, string language, int start, int count);
    Promise Detail(int allianceId);
    Promise ListMembers(int allianceId);
    /// <summary>Members of the player's own alliance.</summary>
    /// <param name="forceNewData">Has no effect.</param>
    Promise ListMembers(int start, int count, bool forceNewData);

    Promise ListGifts(int startIdx, int count);
    Promise RequestGiftUpdate(long giftId);
    Promise ClaimGift(long giftId);
    Promise ClaimAllGifts();
    Promise ClearExpiredGifts();

    // In the methods for divine powers, a level is the index of the one to be researched, from 0.
    Promise Research(string divinePowerId, UiDivinePowerGroup group, int level);
    Promise Cancel(string divinePowerId, UiDivinePowerGroup group, int level);
    Promise Favorite(string divinePowerId, UiDivinePowerGroup group, int level);
    Promise GetDonationOptions(string divinePowerId, UiDivinePowerGroup group, int level);
    Promise Donate(string divinePowerId, UiDivinePowerGroup group, int level, int donationIndex, UiResourceType type, int amount);
    Promise ResetCooldown(UiResourceType type, int amount);

    Promise GetDpDonationLeaderBoard(int start, int count);
    Promise GetDpDonationLeaderBoardPlayerData();
    Promise ClaimDpDonationLeaderBoardReward();
    /// <param name="maxRank">Leaves out lower ranks.</param>
    Promise GetDpDonationLeaderBoardHistory(int maxRank, int start, int count);
}
