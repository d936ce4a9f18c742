/*
 * Drives the alliance features through a FeatureRig: a test pushes server messages at a service
 * type, then reads the outcome through the data providers or the journal. The constructor's
 * listeners write each observed signal into that journal as text. Tests that depend on the
 * player's own rank or membership call Login before they push. Page, Deeds, Status and Gift build
 * the messages, so a test names only the values it is about. xUnit creates a new instance for each
 * case, so no state passes between cases.
 */
using Tarvenor.Model.AllianceItems;
using Tarvenor.Model.Alliances;
using Tarvenor.Model.Players;
using Tarvenor.Net;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Vocabulary;
using static Tarvenor.Proto.Shared.AllianceRank;

namespace Tarvenor.Client.Tests.Model;

/// <summary>Tests how the model of alliances handles responses and pushes, and the permissions of ranks.</summary>
public sealed class AlliancesTests : IDisposable
{
    /// <summary>
    /// The expected journal texts contain these ids as literals, "joined 8" for ALLIANCE and
    /// "promoted 43" for ALLY, so a changed constant needs a changed text.
    /// </summary>
    const int ME = 42, ALLY = 43, RIVAL = 44, ALLIANCE = 8;

    readonly FeatureRig _rig = new();

    public AlliancesTests()
    {
        // The signals are turned into text so that one comparison of the journal checks their
        // kind, their order and that no other observed signal was raised.
        _rig.Get<AllianceJoinedSignal>().AddListener(alliance => _rig.Journal.Add($"joined {alliance}"));
        _rig.Get<AllianceOwnPlayerRankChangeSignal>().AddListener(up => _rig.Journal.Add(up ? "promoted" : "demoted"));
        _rig.Get<AllianceOtherPlayerRankChangeSignal>().AddListener((up, player) => _rig.Journal.Add($"{(up ? "promoted" : "demoted")} {player}"));
    }

    AlliancesDataModel Model => _rig.Get<AlliancesDataModel>();
    IAllianceDataProvider Data => _rig.Get<IAllianceDataProvider>();
    IAllianceItemsDataProvider Shop => _rig.Get<IAllianceItemsDataProvider>();

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// Each row gives the own rank at login, the player whose status arrives, the new rank and who
    /// caused it. Own changes are told although RIVAL caused them: COUNCIL to RANK_1 is "demoted",
    /// RANK_1 to RANK_2 is "promoted". A change of another member is told only in the row where ME
    /// caused it.
    /// </summary>
    [Theory]
    [InlineData(AllianceRank_INVALID, ME, AllianceRank_COUNCIL, RIVAL, "joined 8")]
    [InlineData(AllianceRank_COUNCIL, ME, AllianceRank_RANK_1, RIVAL, "demoted")]
    [InlineData(AllianceRank_RANK_1, ME, AllianceRank_RANK_2, RIVAL, "promoted")]
    [InlineData(AllianceRank_COUNCIL, ALLY, AllianceRank_RANK_3, ME, "promoted 43")]
    [InlineData(AllianceRank_COUNCIL, ALLY, AllianceRank_RANK_3, RIVAL, null)]      // caused by another player
    [InlineData(AllianceRank_COUNCIL, RIVAL, AllianceRank_RANK_3, ME, null)]        // the previous rank is unknown
    public void Changes_of_membership_are_announced(Shr.AllianceRank own, int player, Shr.AllianceRank rank, int cause, string? told)
    {
        Login(own);
        // The ally needs a known earlier rank, RANK_1, for RANK_3 to count as a promotion. RIVAL
        // gets none, so his row expects silence. This must come before the push, and it must not
        // write to the journal itself.
        if (player == ALLY) Model.SetMembershipStatus(Status(ALLY, AllianceRank_RANK_1));
        var status = Status(player, rank);
        status.lastAlteredBy = new() { id = cause };
        _rig.Push<IAlliancesService>(status);
        // Null stands for an empty journal, so the silent rows also fail on an unexpected signal.
        Assert.Equal(told == null ? [] : [told], _rig.Journal);
    }

    [Fact]
    public void Who_was_dismissed_loses_everything_and_can_join_again()
    {
        Login(AllianceRank_COUNCIL);
        _rig.Push<IAlliancesService>(new Shr.InviteRequests { requests = [new() { id = 1, allianceId = ALLIANCE }] });
        _rig.Push<IAlliancesService>(new Resp.AllianceGiftCount { open = 2 });
        _rig.Push<IAlliancesService>(new Resp.AllianceDivinePowerDonationLeaderBoardHistory { totalCount = 1, entries = [new() { rank = 1 }] });
        // The counts are checked while they are not zero, otherwise the zeros below would prove
        // nothing about the dismissal.
        Assert.Equal((1, 2, 1), (Data.GetJoinRequestCount(), Data.GetClaimableGiftCount(), Data.GetLeaderBoardEntryCount(useHistory: true)));

        // The dismissal arrives as news about the player himself: his own PlayerInfo without an
        // alliance, pushed at the player service and not at the alliance service.
        _rig.Push<IPlayerService>(new Shr.PlayerInfo { id = ME });
        Assert.Equal((0, 0, 0), (Data.GetJoinRequestCount(), Data.GetClaimableGiftCount(), Data.GetLeaderBoardEntryCount(useHistory: true)));
        Assert.False(Data.IsPartOfAlliance());
        Assert.Equal(UiAllianceRank.Invalid, Data.GetOwnRank());

        // RANK_1 is below the COUNCIL rank held before. That "joined 8" appears instead of
        // "demoted" shows that the old rank was forgotten. It is also the only entry, so neither
        // Login nor the dismissal announced anything.
        _rig.Push<IAlliancesService>(Status(ME, AllianceRank_RANK_1));
        Assert.Equal(["joined 8"], _rig.Journal);
    }

    [Fact]
    public void An_application_is_still_known_after_news_about_the_player()
    {
        Login(AllianceRank_INVALID);
        _rig.Push<IAlliancesService>(new Shr.InviteRequest { id = 1, allianceId = ALLIANCE, player = new() { id = ME } });
        // This is the same kind of message as in the dismissal test, a PlayerInfo without an
        // alliance. As the player was no member before, it must not clear his application.
        _rig.Push<IPlayerService>(new Shr.PlayerInfo { id = ME, vipLevel = 1 });
        Assert.True(Data.HasAppliedTo(ALLIANCE));
    }

    [Fact]
    public void Members_arrive_in_pages_and_leave_no_traces()
    {
        // Players 12 and 13 land at indexes 2 and 3, while 0 and 1 stay gaps. The count of 4 comes
        // from memberCount and not from what is loaded, and an id that has not arrived has index
        // -1.
        Page(offset: 2, memberCount: 4, 12, 13);
        Assert.Equal((4, false, -1, 3), (Data.GetMemberCount(0), Data.IsMemberDataAvailable(1), Data.GetMemberIndex(10), Data.GetMemberIndex(13)));
        Page(offset: 0, memberCount: 4, 10, 11);
        Assert.Equal([10, 11, 12, 13], Ids());

        // Player 12 moves from index 2 to 1 and 13 from 3 to 2. The lookup from id to index has to
        // move with them, and 11 must disappear from it.
        Page(offset: 0, memberCount: 3, 10, 12, 13);                    // the second member has left
        Assert.Equal([10, 12, 13], Ids());
        Assert.Equal((-1, 1, 2), (Data.GetMemberIndex(11), Data.GetMemberIndex(12), Data.GetMemberIndex(13)));

        // Pages with an impossible offset leave the list as it was. With int.MaxValue, adding the
        // length of the page overflows an int, so a check on that sum alone would not hold.
        Page(offset: -1, memberCount: 3, 14);
        Page(offset: int.MaxValue, memberCount: 3, 14);
        Assert.Equal([10, 12, 13], Ids());
    }

    /// <summary>
    /// Some permissions depend on the target: COUNCIL may kick RANK_3 but not another COUNCIL. The
    /// row with Promote and Demote combined expects a refusal even for the leader, and INVALID may
    /// not even view a member.
    /// </summary>
    [Theory]
    [InlineData(AllianceRank_COUNCIL, UiAlliancePermission.Kick, AllianceRank_RANK_3, true)]
    [InlineData(AllianceRank_COUNCIL, UiAlliancePermission.Kick, AllianceRank_COUNCIL, false)]
    [InlineData(AllianceRank_COUNCIL, UiAlliancePermission.Promote, AllianceRank_RANK_3, false)]
    [InlineData(AllianceRank_LEADER, UiAlliancePermission.TransferLeadership, AllianceRank_RANK_1, true)]
    [InlineData(AllianceRank_RANK_3, UiAlliancePermission.EditInfo, AllianceRank_RANK_1, false)]
    [InlineData(AllianceRank_RANK_1, UiAlliancePermission.SendResources, AllianceRank_RANK_1, true)]
    [InlineData(AllianceRank_RANK_1, UiAlliancePermission.AttackAllianceBuilding, AllianceRank_RANK_1, true)]
    [InlineData(AllianceRank_LEADER, UiAlliancePermission.CloseAllianceBuilding, AllianceRank_RANK_1, false)]
    [InlineData(AllianceRank_LEADER, UiAlliancePermission.Promote | UiAlliancePermission.Demote, AllianceRank_RANK_1, false)]
    [InlineData(AllianceRank_INVALID, UiAlliancePermission.ViewMemberInfo, AllianceRank_RANK_1, false)]
    public void Ranks_have_their_permissions(Shr.AllianceRank own, UiAlliancePermission permission, Shr.AllianceRank target, bool has)
    {
        Login(own);
        // The target is loaded as the first member, which is what targetMemberIndex 0 refers to
        // below.
        Model.AddMembers([new() { member = new() { id = ALLY }, rank = target }], offset: 0);
        Assert.Equal(has, Data.HasPermission(permission, targetMemberIndex: 0, ALLIANCE));
        // The same question about another alliance is refused in all rows, also in those where the
        // own alliance allows it.
        Assert.False(Data.HasPermission(permission, targetMemberIndex: 0, ALLIANCE + 1));
    }

    [Fact]
    public void The_list_keeps_an_alliance_whose_details_are_forgotten()
    {
        _rig.Push<IAlliancesService>(new Resp.AllianceDetail { alliance = new() { id = ALLIANCE, name = "Reed" }, level = 3 });
        Assert.Equal(("Reed", 3), (Data.GetAllianceName(ALLIANCE), Data.GetAllianceLevel(ALLIANCE)));
        // The deletion carries only the id. The name must survive from the earlier message, while
        // the level falls back to -1.
        _rig.Push<IAlliancesService>(new Resp.AllianceDetail { alliance = new() { id = ALLIANCE } }, ServerActionType.DELETE);
        Assert.Equal(("Reed", -1), (Data.GetAllianceName(ALLIANCE), Data.GetAllianceLevel(ALLIANCE)));
    }

    [Fact]
    public void Gifts_are_counted_until_they_are_claimed_or_expire()
    {
        _rig.Push<IAlliancesService>(new Resp.AllianceGiftCount { open = 2, expired = 1 });
        _rig.Push<IAlliancesService>(new Resp.AllianceGifts { gifts = [Gift(1, expiresAt: 1500), Gift(2, expiresAt: 1200),
            Gift(3, expiresAt: 900, status: 2)] });
        // The total is 2 open plus 1 expired. Gift 2 stands first because it expires at 1200,
        // before gift 1 at 1500; gift 3 has the earliest time, but its status keeps it from the
        // front.
        Assert.Equal((3, 2, 2L), (Data.GetTotalGiftsCount(), Data.GetClaimableGiftCount(), Data.GetGiftIdAt(0)));

        _rig.Push<IAlliancesService>(new Resp.AllianceGiftReward { giftId = 1, reward = new() });
        _rig.Push<IAlliancesService>(new Resp.AllianceGiftCount { open = 1, expired = 1 });
        // The server now counts only 1 open and 1 expired gift. The total stays 3 because the
        // model adds the gift claimed through the reward message.
        Assert.Equal((3, 1, 1), (Data.GetTotalGiftsCount(), Data.GetClaimableGiftCount(), Data.GetClaimedGiftCount()));
        // The new counts say that gift 2 has expired, while the loaded list still has it as open.
        // The model answers the mismatch by asking for the list again, and Assert.Single shows
        // that no earlier step sent a request.
        _rig.Push<IAlliancesService>(new Resp.AllianceGiftCount { open = 0, expired = 2 });
        Assert.Equal(1, Data.GetClaimedGiftCount());
        Assert.Contains("list_gifts", Assert.Single(_rig.Requests));
        // A single gift replaces the loaded one with the same id, so the total remains 0 open, 2
        // expired and 1 claimed.
        _rig.Push<IAlliancesService>(Gift(2, expiresAt: 1200, status: 2));
        Assert.Equal((3, 0), (Data.GetTotalGiftsCount(), Data.GetClaimableGiftCount()));

        _rig.Get<AllianceGiftsDataModel>().CleanUpGifts(onlyClaimed: false);
        Assert.Equal((0, 0), (Data.GetTotalGiftsCount(), Data.GetCurrentlyLoadedGiftsCount()));
    }

    [Fact]
    public void Open_gifts_stay_when_the_expired_ones_are_cleared_away()
    {
        _rig.Push<IAlliancesService>(new Resp.AllianceGiftCount { open = 1, expired = 1 });
        _rig.Push<IAlliancesService>(new Resp.AllianceGifts { gifts = [Gift(1, expiresAt: 1500), Gift(2, expiresAt: 900, status: 2)] });
        // The expired count is left out and is therefore 0. Two gifts are loaded but only one is
        // still counted, so one has to leave the loaded list too.
        _rig.Push<IAlliancesService>(new Resp.AllianceGiftCount { open = 1 });
        Assert.Equal((1, 1), (Data.GetTotalGiftsCount(), Data.GetCurrentlyLoadedGiftsCount()));
    }

    [Fact]
    public void The_leaderboard_of_donations_begins_anew_when_its_period_ends()
    {
        _rig.Push<IAlliancesService>(new Resp.AllianceDivinePowerDonationLeaderBoard
        {
            totalCount = 4,
            offset = 3,
            entries = [new() { playerInfo = new() { id = ALLY }, generatedProgress = 70, rank = 4 }, new()],    // one more entry than there are places
        });
        // The count is the announced total of 4, not the number of loaded entries. Offset 3 puts
        // the first entry at the last index, 3, and the surplus one is dropped.
        Assert.Equal((4, false, true),
            (Data.GetLeaderBoardEntryCount(false), Data.IsLeaderBoardEntryLoaded(false, 0), Data.IsLeaderBoardEntryLoaded(false, 3)));
        Assert.True(Data.GetLeaderBoardData(false, 3, out var player, out long score, out int rank));
        Assert.Equal((ALLY, 70L, 4), (player.id, score, rank));

        _rig.Push<IAlliancesService>(new Resp.AllianceDivinePowerDonationLeaderBoardPlayerData { leaderBoardResetTime = 999 });
        // The end of the period takes effect with the tick of each second, so the reset time has
        // to be set before this call.
        Model.OneSecondPassed();
        Assert.Equal(0, Data.GetLeaderBoardEntryCount(false));
    }

    [Fact]
    public void The_history_of_the_shop_is_joined_from_overlapping_pages()
    {
        Deeds(offset: 0, total: 4, 9, 8);
        // A new purchase has shifted the server's list by one, so entry 8 arrives twice and is
        // kept once. The last fetched index is 2 + 2 - 1 = 3, although only 3 entries are cached.
        // The total is 5 less the repeated one, 4.
        Deeds(offset: 2, total: 5, 8, 7);
        Assert.Equal((4, 3, 3), (Shop.TotalHistoryCount, Shop.LastHistoryIndexFetched, Shop.CachedHistoryCount));
        Assert.Equal([9L, 8, 7], Enumerable.Range(0, 3).Select(i => Shop.GetHistoryByIndex(i).id));
    }

    [Fact]
    public void A_full_history_of_the_shop_ends_although_a_new_purchase_has_replaced_its_last_entry()
    {
        Deeds(offset: 0, total: 4, 9, 8);
        // Index 3 is the last of 4, so nothing is left to fetch. The total must drop to the 3
        // distinct entries, or the list would wait for a fourth that never comes.
        Deeds(offset: 2, total: 4, 8, 7);
        Assert.Equal(3, Shop.TotalHistoryCount);
    }

    [Fact]
    public void The_newest_purchase_stands_first_although_pages_arrived_after_the_history_was_left()
    {
        Deeds(offset: 0, total: 4, 9, 8);
        Shop.ClearHistory();
        // After the clearing, a page from offset 2 has no beginning to join on to, so it is
        // ignored and the cache stays empty.
        Deeds(offset: 2, total: 4, 7, 6);
        Assert.Equal(0, Shop.CachedHistoryCount);
        Deeds(offset: 0, total: 4, 9, 8);
        // A page from offset 0 with a new purchase starts the list afresh: 10 and 9 remain, and 8
        // has to be fetched again.
        Deeds(offset: 0, total: 5, 10, 9);
        Assert.Equal([10L, 9], Enumerable.Range(0, Shop.CachedHistoryCount).Select(i => Shop.GetHistoryByIndex(i).id));
    }

    /// <summary>
    /// Sets the player and the alliance model to the same membership. INVALID means no alliance,
    /// given as null to the one and as -1 to the other.
    /// </summary>
    void Login(Shr.AllianceRank rank)
    {
        bool isMember = rank != AllianceRank_INVALID;
        _rig.Get<PlayerModel>().Initialize(new() { id = ME, alliance = isMember ? new() { id = ALLIANCE } : null }, vipLevelUp: false);
        Model.Initialize(rank, inviteRequestCount: 0, ME, isMember ? ALLIANCE : -1, leaderboardReward: null);
    }

    /// <summary>
    /// The member count travels inside the alliance of each member, not in the page itself, so a
    /// page without players would carry no count.
    /// </summary>
    void Page(int offset, int memberCount, params int[] players) => _rig.Push<IAlliancesService>(new Resp.AllianceMemberList
    {
        offset = offset,
        members = [.. players.Select(id => new Resp.AllianceMember { member = new() { id = id,
            alliance = new() { id = ALLIANCE, memberCount = memberCount } } })],
    });

    void Deeds(int offset, int total, params long[] ids) => _rig.Push<IAllianceShopService>(
        new Resp.AllianceShopHistoryList { offset = offset, totalCount = total, history = [.. ids.Select(id => new Resp.AllianceShopHistory { id = id })] });

    List<int> Ids() => [.. Enumerable.Range(0, Data.GetMemberCount(0)).Select(Data.GetMemberPlayerId)];

    static Resp.AllianceMembershipStatus Status(int player, Shr.AllianceRank rank) => new() { playerId = player, allianceId = ALLIANCE, rank = rank };
    static Resp.AllianceGift Gift(long id, long expiresAt, int status = 1) =>
        new() { id = id, expiresAt = expiresAt, status = (Resp.AllianceGiftStatus)status };
}
