/*
 * Plays the alliance service by changing the models at once, mostly through `Do`, and answering
 * empty. Joining and creating hand over to `SampleMembership.Join`, which sets up the player, the
 * detail and the members that later calls rely on. The edits and rank changes therefore need a
 * joined player. Member lists are generated again for each request; the one thing remembered here
 * is who was dismissed. The other parts of the class use its `Now`, `Do` and `Accept`.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.Services;
using Tarvenor.Model.Alliances;
using Tarvenor.Model.Players;
using static Tarvenor.Proto.Shared.AllianceRank;

namespace Tarvenor.Gallery.Samples.Alliances;

/// <summary>An offline double that plays alliances in the models. It refuses nothing, and all members are those of `SampleMembership`.</summary>
sealed partial class SampleAlliancesService : FakeService, IAlliancesService
{
    /// <summary>
    /// Not among the ids of `SampleAlliances.All()`, so a new alliance can't be taken for one of
    /// those.
    /// </summary>
    const int NEW_ALLIANCE_ID = 9;

    /// <summary>
    /// Needed because `ListMembers` generates the full list again, which would bring a dismissed
    /// member back.
    /// </summary>
    readonly HashSet<int> m_dismissed = [];

    [Inject] public Injection.Binder Binder { get; set; }
    [Inject] public AlliancesDataModel Alliances { get; set; }
    [Inject] public AllianceGiftsDataModel Gifts { get; set; }
    [Inject] public PlayerModel Player { get; set; }
    [Inject] public ServerTimeModel ServerTime { get; set; }

    long Now => ServerTime.CurrentTime;

    public override string ServiceName => AlliancesService.SERVICE_NAME;
    public override IReadOnlyList<Type>? AssociatedResponses => null;

    public Promise Create(string name, string tag, int ankhsCost)
    {
        // The alliance has to be in the model before the join, which looks it up by id and would
        // otherwise fall back to the first sample alliance.
        Alliances.Update(new() { id = NEW_ALLIANCE_ID, name = name, tag = tag, memberCount = 1, joinMode = Shr.AllianceJoinMode.AllianceJoinMode_OPEN,
            languageFlag = "INT" });
        return Do(() => SampleMembership.Join(Binder, NEW_ALLIANCE_ID, AllianceRank_LEADER));
    }

    public Promise Edit(string name, string tag) => EditInfo(info => (info.name, info.tag) = (name, tag));
    public Promise EditLanguage(string languageFlag) => EditInfo(info => info.languageFlag = languageFlag);
    public Promise SetLocked(bool locked) => EditInfo(info =>
        info.joinMode = locked ? Shr.AllianceJoinMode.AllianceJoinMode_LOCKED : Shr.AllianceJoinMode.AllianceJoinMode_OPEN);
    public Promise EditDescription(string? description) => EditDetail(detail => detail.description = description ?? "");
    public Promise EditInternalDescription(string? description) => EditDetail(detail => detail.internalDescription = description ?? "");

    public Promise Join(int allianceId) => Do(() => SampleMembership.Join(Binder, allianceId, AllianceRank_RANK_1));
    /// <summary>
    /// The alliance's id doubles as the request's id, which gives one request id per alliance.
    /// </summary>
    public Promise RequestInvite(int allianceId) =>
        Do(() => Alliances.UpdateInviteRequest(new() { id = allianceId, allianceId = allianceId, player = new() { id = Player.PlayerInfo!.id } }));
    public Promise Disband() => Leave();

    public Promise Leave() => Do(() =>
    {
        // Membership shows in three places: the player, the alliance model and the gifts. Clearing
        // fewer would leave traces of the old alliance in the UI.
        Player.PlayerInfo!.alliance = null;
        Alliances.Reset();
        Gifts.Reset(true);
    });

    /// <summary>
    /// Accepting has the same effect as rejecting: the request goes away, and the member list stays
    /// as it is.
    /// </summary>
    public Promise JoinRequestAccept(long requestId) => JoinRequestReject(requestId);
    public Promise JoinRequestReject(long requestId) => Do(() => Alliances.DeleteInviteRequest(new() { id = requestId }));
    public Promise ListJoinRequests() => AnswerEmpty();
    public Promise ListSentJoinRequests() => Do(() => Alliances.UpdateInviteRequests(new()));

    public Promise KickMember(int memberId, string message) => Do(() =>
    {
        // The set keeps the member out of later listings, while the model call below takes effect
        // now.
        m_dismissed.Add(memberId);
        Alliances.RemoveMembershipStatus(new() { playerId = memberId });
    });
    public Promise PromoteMember(int memberId) => SetRank(memberId, steps: 1);
    public Promise DemoteMember(int memberId) => SetRank(memberId, steps: -1);

    /// <summary>
    /// The player steps down by one rank. Four steps are enough to lift a member of any rank from 5
    /// to 1, and `SetRank` stops there.
    /// </summary>
    public Promise TransferLeadership(int memberId)
    {
        SetRank(Player.PlayerInfo!.id, steps: -1);
        return SetRank(memberId, steps: 4);
    }

    public Promise List(int count) => Do(() => Alliances.UpdateList(SampleAlliances.All(), isSearchResult: false));
    public Promise ListSuggested(int count, string language) => List(count);
    /// <summary>
    /// Matches part of the name, not the tag, and ignores case and language. "ed" finds Reed
    /// Brothers and Salt and Cedar; with a start of 1 only the latter is left. The start also goes
    /// to the model, so that it can tell where the page belongs.
    /// </summary>
    public Promise Search(string query, string language, int start, int count) => Do(() => Alliances.UpdateList(
        [.. SampleAlliances.All().Where(info => info.name.Contains(query, StringComparison.OrdinalIgnoreCase)).Skip(start).Take(count)], isSearchResult: true,
        start));
    public Promise Detail(int allianceId) => Do(() =>
    {
        // An unknown alliance leaves the model unchanged and is still answered. Without a known
        // owner, `SampleMembership.Detail` names the first sample person.
        if (Alliances.GetAllianceInfoById(allianceId) is { } info)
            Alliances.UpdateDetail(SampleMembership.Detail(info, Alliances.GetAllianceOwner(allianceId)));
    });
    public Promise ListMembers(int allianceId) => ListMembers(0, int.MaxValue, forceNewData: true);
    /// <summary>
    /// Start and count are ignored: the old rows are dropped and the whole list is put in from
    /// offset 0, without those dismissed.
    /// </summary>
    public Promise ListMembers(int start, int count, bool forceNewData) => Do(() =>
    {
        Alliances.ResetMembers();
        Alliances.AddMembers([.. SampleMembership.Members(Player.PlayerInfo!, Now).Where(member => !m_dismissed.Contains(member.member!.id))], offset: 0);
    });

    public Promise ListGifts(int startIdx, int count) => AnswerEmpty();
    public Promise RequestGiftUpdate(long giftId) => AnswerEmpty();
    public Promise ClaimGift(long giftId) => Do(() => Gifts.SetClaimedGiftReward(new() { giftId = giftId, reward = new() }));
    public Promise ClaimAllGifts() => Do(() =>
    {
        // The ids are copied first, because claiming changes the gifts while the loop runs.
        foreach (long id in Gifts.GetGifts().Select(gift => gift.id).ToList()) Gifts.SetClaimedGiftReward(new() { giftId = id, reward = new() });
    });
    public Promise ClearExpiredGifts() => AnswerEmpty();

    /// <summary>
    /// The change is made on a copy, and the player and the model then get separate objects. If
    /// they shared one, a later change through either would show up in the other unannounced.
    /// </summary>
    Promise EditInfo(Action<Shr.AllianceInfo> change) => Do(() =>
    {
        var info = Player.PlayerInfo!.alliance!.Copy();
        change(info);
        Player.PlayerInfo.alliance = info.Copy();
        Alliances.Update(info);
    });

    /// <summary>
    /// Edits the model's detail and then passes it to `UpdateDetail`. The detail must be there
    /// already, as it is after a join.
    /// </summary>
    Promise EditDetail(Action<Resp.AllianceDetail> change) => Do(() =>
    {
        var detail = Alliances.GetAllianceDetail(Player.AllianceId)!;
        change(detail);
        Alliances.UpdateDetail(detail);
    });

    Promise SetRank(int playerId, int steps) => Do(() =>
    {
        // A lower number is a higher rank, so steps up are subtracted: promoting rank 3 gives 2.
        // The clamp keeps a promoted 1 at 1 and a demoted 5 at 5. The member must be known to the
        // model.
        var rank = Alliances.GetAllianceMemberShipStatus(playerId)!.rank;
        Alliances.UpdateMembershipStatus(new()
        {
            playerId = playerId,
            allianceId = Player.AllianceId,
            rank = (Shr.AllianceRank)Math.Clamp((int)rank - steps, 1, 5),
            lastAlteredBy = new() { id = Player.PlayerInfo!.id },
        });
    });

    /// <summary>
    /// Runs the action before returning, so the models have changed by the time the caller holds
    /// the promise. An exception goes straight to the caller and not into the promise.
    /// </summary>
    Promise Do(Action play)
    {
        play();
        return AnswerEmpty();
    }

    /// <summary>
    /// For calls whose interface promises no value: the response is still handed to `Answer`, but
    /// the caller gets a plain finished promise.
    /// </summary>
    Promise Accept(object response)
    {
        Answer(response);
        return Promise.Done();
    }
}
