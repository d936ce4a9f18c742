/*
 * Checks the leaderboards of players and alliances on a server whose world also holds bots. All
 * reads the length of a board from leaderboards/info and collects the entries through Page, and
 * the tests compare the whole list with single pages, profiles and alliance members. StatBook and
 * Clock change the ranks between two readings.
 */
using Tarvenor.Server.Services.Bots;
using static Tarvenor.Proto.Shared.LeaderBoardContext;
using static Tarvenor.Proto.Shared.LeaderBoardType;

namespace Tarvenor.Server.Tests.Services;

public sealed class LeaderboardTests : AllianceTest
{
    /// <summary>
    /// The two players of the test and 300 bots.
    /// </summary>
    const int DAY = 86_400, PEOPLE = 2 + 300;

    [Theory]
    [InlineData(LeaderBoardType_BY_POWER)]
    [InlineData(LeaderBoardType_BY_KILLED_TROOPS)]
    [InlineData(LeaderBoardType_BY_KILLED_MONSTERS)]
    public async Task All_people_and_alliances_are_ranked_page_by_page(Shr.LeaderBoardType type)
    {
        int own = await FoundWithFriend();
        var people = await All(LeaderBoardContext_PLAYERS, type);
        // Counting distinct ids shows that no one is missing or appears on two pages.
        Assert.Equal(PEOPLE, people.Select(entry => entry.playerInfo!.id).Distinct().Count());
        Assert.Equal(people.OrderByDescending(entry => entry.points).Select(entry => entry.points), people.Select(entry => entry.points));
        // Ranks run from 1 to 302 without gaps, so people with equal points still get different
        // ranks.
        Assert.Equal(Enumerable.Range(1, PEOPLE), people.Select(entry => entry.rank));
        // The player's own entry comes with a page at offset 7 too, and equals the one in the
        // list.
        Assert.Equal(people.Single(entry => entry.playerInfo!.id == ME).ToBytes(), (await Page(LeaderBoardContext_PLAYERS, type, 7)).myEntry!.ToBytes());

        var alliances = await All(LeaderBoardContext_ALLIANCE, type);
        // The 20 alliances of the bots and the one founded above.
        Assert.Equal(21, alliances.Count);
        Assert.Equal(own, (await Page(LeaderBoardContext_ALLIANCE, type, 0)).myEntry!.allianceInfo!.id);
        // The points of an alliance are the sum of its members' points, checked here for the first
        // in rank.
        var members = people.Where(entry => entry.playerInfo!.alliance?.id == alliances[0].allianceInfo!.id);
        Assert.Equal(members.Sum(entry => entry.points), alliances[0].points);
    }

    [Fact]
    public async Task Deeds_and_time_change_the_ranks()
    {
        var before = await All(LeaderBoardContext_PLAYERS, LeaderBoardType_BY_KILLED_MONSTERS);
        // Enough kills to put the player ahead of all bots, even after these have gained a week of
        // their own.
        await Change(_ => Server.Get<Tarvenor.Server.Services.Stats.StatBook>().Add(ME, "MONSTERS_KILLED", 1_000_000));
        Clock.Advance(7 * DAY);
        await Player.Enter();
        var after = await All(LeaderBoardContext_PLAYERS, LeaderBoardType_BY_KILLED_MONSTERS);
        Assert.Equal(ME, after[0].playerInfo!.id);
        // Compares the order of the bot ids, which must have changed within the week.
        Assert.NotEqual(Bots(before), Bots(after));

        var best = after[1];
        var profile = await Player.Ask<Resp.PlayerProfile>("player/profile/get", new Req.PlayerId { id = best.playerInfo!.id });
        Assert.Equal(best.points, profile.stats.Single(stat => stat.type == "MONSTERS_KILLED").value);
    }

    [Fact]
    public async Task Leaderboards_that_do_not_exist_are_empty()
    {
        Assert.Empty(await All(LeaderBoardContext_THRONE_WARS, LeaderBoardType_BY_POWER));
        // Offsets count from 0, so PEOPLE lies just behind the last entry.
        Assert.Empty((await Page(LeaderBoardContext_PLAYERS, LeaderBoardType_BY_POWER, PEOPLE)).entries);
        // This player has founded no alliance here, so there is no own entry.
        Assert.Null((await Page(LeaderBoardContext_ALLIANCE, LeaderBoardType_BY_POWER, 0)).myEntry);
    }

    static IEnumerable<int> Bots(List<Resp.LeaderBoardEntry> entries) => entries.Select(entry => entry.playerInfo!.id).Where(id => id >= BotRoster.FIRST_ID);

    async Task<List<Resp.LeaderBoardEntry>> All(Shr.LeaderBoardContext context, Shr.LeaderBoardType type)
    {
        var info = await Player.Ask<Resp.LeaderBoardInfoResponse>("leaderboards/info",
            new Req.LeaderBoardInfoRequest { identification = new() { context = context, type = type } });
        List<Resp.LeaderBoardEntry> entries = [];
        while (entries.Count < info.completeCount)
        {
            var page = await Page(context, type, entries.Count);
            // An empty page would leave the offset unchanged and the loop would not end.
            Assert.NotEmpty(page.entries);
            entries.AddRange(page.entries);
        }
        return entries;
    }

    Task<Resp.LeaderBoard> Page(Shr.LeaderBoardContext context, Shr.LeaderBoardType type, int offset) => Player.Ask<Resp.LeaderBoard>(
        "leaderboards/list", new Req.LeaderBoardPageRequest { identification = new() { context = context, type = type }, offset = offset, count = 80 });
}
