/*
 * Checks the life of an alliance through the server's public requests: founding, joining, ranks,
 * edits, dismissal, search and the behaviour of bots. Most tests send a request as one player,
 * then look at the answer, at the other player's pushes or at freshly loaded state. Where a
 * situation is hard to reach by requests, they write rows straight into the world. Tests with bots
 * move the clock, so the order of their requests and time steps is part of what they check.
 */
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Marches;
using static Tarvenor.Proto.Shared.AllianceRank;

namespace Tarvenor.Server.Tests.Services;

public sealed class AllianceTests : AllianceTest
{
    static readonly Shr.AllianceRank[] s_ranks =
        [AllianceRank_LEADER, AllianceRank_COUNCIL, AllianceRank_RANK_3, AllianceRank_RANK_2, AllianceRank_RANK_1];

    /// <summary>For each action: the ranks that are permitted, from 1 (leader) to 5 (lowest), and the rank of the affected member.</summary>
    static readonly (string Method, WireMessage? Request, Shr.AllianceRank Ally, string Allowed)[] s_actions =
    [
        ("management/edit", new Req.Alliance { name = "Other", tag = "OTH" }, AllianceRank_RANK_1, "1"),
        ("management/edit_language_flag", new Req.LanguageFlag { languageFlag = "en_US" }, AllianceRank_RANK_1, "1"),
        ("management/joinmode", new Req.JoinMode { joinMode = Shr.AllianceJoinMode.AllianceJoinMode_LOCKED }, AllianceRank_RANK_1, "1"),
        ("management/edit_description", new Req.Description { description = " " }, AllianceRank_RANK_1, "12"),
        ("management/edit_internal_description", new Req.Description { description = "Hi" }, AllianceRank_RANK_1, "12"),
        ("management/kick", new Req.Kick { playerId = FRIEND_ID }, AllianceRank_RANK_1, "123"),
        ("management/kick", new Req.Kick { playerId = FRIEND_ID }, AllianceRank_RANK_3, "12"),
        ("management/promote", new Shr.PlayerInfo { id = FRIEND_ID }, AllianceRank_RANK_1, "123"),
        ("management/promote", new Shr.PlayerInfo { id = FRIEND_ID }, AllianceRank_RANK_3, "1"),
        ("management/promote", new Shr.PlayerInfo { id = FRIEND_ID }, AllianceRank_COUNCIL, ""),
        ("management/demote", new Shr.PlayerInfo { id = FRIEND_ID }, AllianceRank_RANK_2, "123"),
        ("management/demote", new Shr.PlayerInfo { id = FRIEND_ID }, AllianceRank_RANK_1, ""),
        ("management/transfer_leadership", new Shr.PlayerInfo { id = FRIEND_ID }, AllianceRank_RANK_1, "1"),
        ("membership/leave", null, AllianceRank_RANK_1, "2345"),
        ("management/disband", null, AllianceRank_RANK_1, "1"),
    ];

    /// <summary>
    /// Runs each of the 15 actions with each of the 5 ranks, 75 cases in all, against the same
    /// alliance number.
    /// </summary>
    [Fact]
    public async Task Every_rank_may_do_what_it_should_and_nothing_else()
    {
        foreach (var (method, request, ally, allowed) in s_actions)
            foreach (var rank in s_ranks)
            {
                // Sets up the alliance anew for every case, because actions such as disband, kick
                // or leave change it for the next one. Member 1000 is a leader besides the two
                // players, so the alliance has one even when the acting player holds a low rank.
                await Change(world =>
                {
                    world.Table<AllianceRow>().Add(0, 50, new() { Id = 50, Name = "Reeds", Tag = "REE" });
                    world.Table<MemberRow>().Add(1000, "", new() { AllianceId = 50, Rank = AllianceRank_LEADER });
                });
                await SetRank(ME, 50, rank);
                await SetRank(FRIEND_ID, 50, ally);
                int code = await CodeOf(Player, $"alliance/{method}", request);
                // The rank's number is looked up in the string of permitted digits. Kicking a
                // member of rank 1 allows "123", so a player of rank 3 expects 0; kicking one of
                // rank 3 allows "12", so the same player expects NOT_ALLOWED. An empty string
                // means that even the leader is refused.
                Assert.True(code == (allowed.Contains($"{(int)rank}") ? 0 : NOT_ALLOWED), $"{method} by {rank} on {ally}: {code}");
            }
    }

    /// <summary>
    /// The player leads an alliance here, so a refusal can't come from a low rank. The answer is
    /// UNKNOWN_ID rather than NOT_ALLOWED, since the target isn't part of the leader's own
    /// alliance.
    /// </summary>
    [Fact]
    public async Task Nobody_acts_on_members_of_other_alliances_or_on_their_requests()
    {
        await Found();
        foreach (string method in new[] { "promote", "demote", "transfer_leadership" })
            await Refused(UNKNOWN_ID, $"alliance/management/{method}", new Shr.PlayerInfo { id = 1005 });
        await Refused(UNKNOWN_ID, "alliance/management/kick", new Req.Kick { playerId = FRIEND_ID });
        // The request is a real one, but it goes to alliance 3, so the leader of another alliance
        // can neither accept nor decline it.
        var sent = await Friend.Ask<Shr.InviteRequest>("alliance/membership/request_invite", new Req.Alliance { id = 3 });
        await Refused(UNKNOWN_ID, "alliance/membership/accept_invite", sent);
        await Refused(UNKNOWN_ID, "alliance/membership/decline_invite", sent);
    }

    /// <summary>
    /// The request names no alliance, and the player has none, so the answer is an empty list
    /// instead of an error.
    /// </summary>
    [Fact]
    public async Task Players_without_an_alliance_have_no_allies() =>
        Assert.Empty((await Player.Ask<Resp.AllianceMemberList>("alliance/list_members", new Req.AllianceRange { limit = 10 })).members);

    /// <summary>
    /// Follows one friend through joining, leaving and joining again. HearUntil drops the pushes
    /// before the matching one, so each wait starts where the last one for that player ended, and
    /// the waits can't be reordered freely.
    /// </summary>
    [Fact]
    public async Task A_new_member_hears_of_the_own_record_first_and_is_welcomed_with_gifts_once()
    {
        int id = await Found();
        Assert.Equal(AllianceRank_LEADER, (await State()).allianceRank);
        Assert.Equal("RIV", (await State()).city!.playerInfo!.alliance!.tag);

        Assert.Equal(2, (await Friend.Ask<Shr.AllianceInfo>("alliance/membership/join", new Req.Alliance { id = id })).memberCount);
        var push = await HearUntil<Resp.AllianceMembershipStatus>(Friend);
        var types = push.Select(part => part.Message.GetType()).ToList();
        // Both messages are compared by their place within the same push: the player's own record
        // has to come before the membership status.
        Assert.True(types.IndexOf(typeof(Shr.PlayerInfo)) < types.IndexOf(typeof(Resp.AllianceMembershipStatus)));
        Assert.NotEmpty(push.Select(part => part.Message).OfType<Resp.AllianceJoinRewards>().Single().rewards);
        Assert.Equal(2, (await HearUntil<Shr.AllianceInfo>(Player)).Select(part => part.Message).OfType<Shr.AllianceInfo>().Single().memberCount);

        Assert.Null(await Friend.Ask("alliance/membership/leave"));
        var farewell = await HearUntil<Shr.PlayerInfo>(Friend, info => info.alliance == null);
        // Who leaves learns it from the own record, now without an alliance. The push with that
        // record carries no membership status; the members who stay get one, marked as a deletion.
        Assert.DoesNotContain(farewell, part => part.Message is Resp.AllianceMembershipStatus);
        Assert.Empty((await Friend.Ask<Resp.StrategicMapInfo>("map/strategicmap_info")).allianceBuildingInfoList!.allianceBuildings);
        Assert.Contains(await HearUntil<Resp.AllianceMembershipStatus>(Player, status => status.playerId == FRIEND_ID), part => part.IsDelete);

        await Friend.Ask<Shr.AllianceInfo>("alliance/membership/join", new Req.Alliance { id = id });
        // The second join brings a membership status again but no gifts, so leaving and returning
        // can't earn them twice.
        Assert.DoesNotContain(await HearUntil<Resp.AllianceMembershipStatus>(Friend), part => part.Message is Resp.AllianceJoinRewards);
    }

    /// <summary>
    /// Every change is made by the leader and awaited on the friend's connection. The conditions
    /// name the new value, so a push from an earlier change can't satisfy a later wait.
    /// </summary>
    [Fact]
    public async Task All_members_hear_of_everything_that_the_leader_changes()
    {
        await FoundWithFriend();
        await Player.Ask<Shr.AllianceInfo>("alliance/management/edit", new Req.Alliance { name = "Reeds", tag = "REE" });
        await HearUntil<Resp.AllianceDetail>(Friend, detail => detail.alliance!.name == "Reeds");
        await Player.Ask<Shr.AllianceInfo>("alliance/management/edit_language_flag", new Req.LanguageFlag { languageFlag = "de_DE" });
        await HearUntil<Resp.AllianceDetail>(Friend, detail => detail.alliance!.languageFlag == "de_DE");
        // FoundWithFriend has locked the alliance, so opening it is a real change.
        await SetJoinMode(Shr.AllianceJoinMode.AllianceJoinMode_OPEN);
        await HearUntil<Resp.AllianceDetail>(Friend, detail => detail.alliance!.joinMode == Shr.AllianceJoinMode.AllianceJoinMode_OPEN);
        await Player.Ask<Resp.AllianceDetail>("alliance/management/edit_description", new Req.Description { description = "Hello" });
        await HearUntil<Resp.AllianceDetail>(Friend, detail => detail.description == "Hello");
        await Player.Ask<Resp.AllianceDetail>("alliance/management/edit_internal_description", new Req.Description { description = "Hunt at six" });
        await HearUntil<Resp.AllianceDetail>(Friend, detail => detail.internalDescription == "Hunt at six");
    }

    /// <summary>
    /// The friend's connection hears nothing useful here: the test restarts the server and logs in
    /// again, so the result must come from stored state, not from a push.
    /// </summary>
    [Fact]
    public async Task A_dismissed_member_finds_out_after_the_next_login()
    {
        await FoundWithFriend();
        Assert.Equal(1, (await Player.Ask<Shr.AllianceInfo>("alliance/management/kick",
            new Req.Kick { playerId = FRIEND_ID, kickMessage = "Sorry" })).memberCount);
        await Restart(hoursLater: 1);
        // The same device name leads to the same account, so this is the dismissed friend on a new
        // connection.
        using var friend = new PlainPlayer(Server.Url, "device-2");
        await friend.Enter();
        var state = await friend.Ask<Resp.DynamicStartupData>("load/current");
        // The alliance and the rank are gone, and one unread message waits.
        Assert.Equal((null, AllianceRank_INVALID, 1), (state.playerInfo!.alliance, state.allianceRank, state.messageCount!.countUnread));
    }

    /// <summary>
    /// Each refused founding differs from a valid one, "Reeds" with "REE" for 200, in a single
    /// point, so the code can only stem from that point.
    /// </summary>
    [Fact]
    public async Task Names_and_prices_are_checked()
    {
        await Friend.Ask("alliance/management/create", new Req.Alliance { name = "River-Kings", tag = "KIN", providedAnkhsCost = 200 });
        await Refused(PRICE_CHANGED, "alliance/management/create", new Req.Alliance { name = "Reeds", tag = "REE", providedAnkhsCost = 199 });
        await Refused(BAD_TEXT, "alliance/management/create", new Req.Alliance { name = "No", tag = "REE", providedAnkhsCost = 200 });
        // The friend's alliance has the same name in other letter case, so names are compared
        // without regard to case.
        await Refused(ALLIANCE_NAME_TAKEN, "alliance/management/create", new Req.Alliance { name = "RIVER-KINGS", tag = "REE", providedAnkhsCost = 200 });
        await Refused(ALLIANCE_TAG_TAKEN, "alliance/management/create", new Req.Alliance { name = "Reeds", tag = "dun", providedAnkhsCost = 200 });
        await Found(name: "Reeds");
        // Only the successful founding may cost anything. If one of the refused ones had also
        // taken 200, just 100 would be left.
        Assert.Equal(300, Amount(await State(), "ANKHS"));
        // The player already leads an alliance and so can't join another one.
        await Refused(WRONG_STATE, "alliance/membership/join", new Req.Alliance { id = 1 });
    }

    /// <summary>
    /// Runs once for each obstacle: the player holds the friend's guardian captive, or the friend
    /// has a plundering march on its way to the player.
    /// </summary>
    [Theory]
    [InlineData(true, HAS_CAPTIVE)]
    [InlineData(false, IS_ATTACKING)]
    public async Task Enemies_read_why_they_cannot_become_allies(bool hasCaptive, int code)
    {
        var alliance = new Req.Alliance { id = await Found() };
        // Sent before the obstacle exists, so that there is a valid request to accept later. Sent
        // afterwards, it would be refused itself.
        var request = await Friend.Ask<Shr.InviteRequest>("alliance/membership/request_invite", alliance);
        await Change(world =>
        {
            if (hasCaptive) world.Table<GuardianRow>().Add(FRIEND_ID, "MONSTER_HEALER_TREE", new() { Id = world.NextId(), Captor = ME });
            else world.Table<MarchRow>().Add(FRIEND_ID, "1", new() { Type = Shr.MarchType.MarchType_PLUNDER, TargetPlayer = ME });
        });
        // All three ways into the alliance must give the same reason: joining, requesting and
        // being accepted by the leader.
        Assert.Equal(code, await CodeOf(Friend, "alliance/membership/join", alliance));
        Assert.Equal(code, await CodeOf(Friend, "alliance/membership/request_invite", alliance));
        Assert.Equal(code, await CodeOf(Player, "alliance/membership/accept_invite", request));
    }

    /// <summary>
    /// Plays through time steps of 60, 240, 300 and 300. The friend deals with the bots' alliance
    /// 3, while the player's own alliance is first locked and later open, which decides whether
    /// bots apply or join.
    /// </summary>
    [Fact]
    public async Task Bots_answer_requests_and_join_players_or_apply_to_them()
    {
        await Friend.Ask<Shr.InviteRequest>("alliance/membership/request_invite", new Req.Alliance { id = 3 });
        Assert.Equal(WRONG_STATE, await CodeOf(Friend, "alliance/membership/join", new Req.Alliance { id = 3 }));
        int id = await Found();
        await SetJoinMode(Shr.AllianceJoinMode.AllianceJoinMode_LOCKED);
        // By now the bots have accepted the friend's request.
        Clock.Advance(60);
        Assert.Equal(3, (await Friend.Ask<Resp.DynamicStartupData>("load/current")).playerInfo!.alliance!.id);

        // With 300 passed in all, exactly one bot has applied to the locked alliance.
        Clock.Advance(240);
        var request = (await Player.Ask<Shr.InviteRequests>("alliance/management/requests")).requests.Single();
        // The applicant may already belong to another alliance. Its member count is read before
        // the request is accepted, to show afterwards that the bot has left it.
        int former = request.player!.alliance?.id ?? 0, before = former > 0 ? await MemberCount(former) : 0;
        Assert.Null(await Player.Ask("alliance/membership/accept_invite", new Shr.InviteRequest { id = request.id }));
        Assert.Equal((2, id), (await MemberCount(id), (await Members(id)).Single(member => member.rank == AllianceRank_RANK_1).member!.alliance!.id));
        if (former > 0) Assert.Equal(before - 1, await MemberCount(former));

        Clock.Advance(300);
        // While the alliance is locked, bots can only apply, so the count stays at 2 after another
        // 300.
        Assert.Equal(2, await MemberCount(id));
        await SetJoinMode(Shr.AllianceJoinMode.AllianceJoinMode_OPEN);
        // The clock hasn't moved since the last count, so the third member comes from opening the
        // alliance itself: the waiting applicant is let in.
        Assert.Equal(3, await MemberCount(id));
        Clock.Advance(300);
        Assert.Empty((await Player.Ask<Shr.InviteRequests>("alliance/management/requests")).requests);
        // In an open alliance the next bot joins directly, so the count rises to 4 with no request
        // left behind.
        Assert.Equal(4, await MemberCount(id));
    }

    [Fact]
    public async Task Alliances_can_be_listed_and_searched_page_by_page()
    {
        var all = await Player.Ask<Shr.AllianceList>("alliance/list", new Req.AllianceRange { limit = 50 });
        // The limit of 50 is above the 20 alliances of a new world, so one page holds them all.
        // Counting distinct ids rules out that one is listed twice in place of another.
        Assert.Equal(20, all.alliances.DistinctBy(alliance => alliance.id).Count());
        // Offset 1 plus int.MaxValue doesn't fit into an int, so a server that simply added them
        // would get a negative end. The page must still be right.
        var found = await Player.Ask<Shr.AllianceList>("alliance/search", new Req.SearchQuery { query = "wa", limit = int.MaxValue, offset = 1 });
        Assert.Equal(1, found.offset);
        Assert.All(found.alliances, alliance => Assert.Contains("wa", alliance.name + alliance.tag, StringComparison.OrdinalIgnoreCase));
        Assert.Empty((await Player.Ask<Shr.AllianceList>("alliance/search",
            new Req.SearchQuery { query = "xyz", limit = 10, offset = int.MaxValue })).alliances);
        // The member count covers just those members who have a city, while the list also holds
        // those without one.
        Assert.Equal(await MemberCount(1), (await Members(1)).Count(member => member.cityId > 0));
    }

    /// <summary>
    /// The stored name has the typographic signs ‹ and ›, while the query has &lt; and &gt; from
    /// the keyboard and a small n. The search must treat them as equal.
    /// </summary>
    [Fact]
    public async Task An_alliance_is_found_by_the_name_that_its_founder_has_typed()
    {
        await Change(world => world.Table<AllianceRow>().Add(0, 50, new() { Id = 50, Name = "‹Nile›Friends", Tag = "NIL" }));
        var found = await Player.Ask<Shr.AllianceList>("alliance/search", new Req.SearchQuery { query = "<nile>", limit = 10 });
        Assert.Equal(50, Assert.Single(found.alliances).id);
    }

    /// <summary>
    /// Asks as the player, who needn't be a member, and so works for the bots' alliances too.
    /// </summary>
    async Task<int> MemberCount(int id) => (await Player.Ask<Resp.AllianceDetail>("alliance/detail", new Req.Alliance { id = id })).alliance!.memberCount;

    /// <summary>
    /// The highest possible limit brings the whole list in one page.
    /// </summary>
    async Task<List<Resp.AllianceMember>> Members(int id) =>
        (await Player.Ask<Resp.AllianceMemberList>("alliance/list_members", new Req.AllianceRange { allianceId = id, limit = int.MaxValue })).members;
}
