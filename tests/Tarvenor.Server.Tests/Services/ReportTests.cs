/*
 * Checks how reports are stored, listed, counted, marked and deleted for their owner. The File
 * helpers put reports directly into the ReportBook within a server step, and the tests then look
 * at them through requests and pushes. Each filed report carries its level as the name in its
 * header, so a list of names such as 5 4 3 shows which reports are there and in what order.
 * Numbers turns a count into a tuple of all, unread and read.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Reports;

namespace Tarvenor.Server.Tests.Services;

public sealed class ReportTests : CityTest
{
    /// <summary>
    /// The fixture's player has the id 2, and the next one to enter gets 3.
    /// </summary>
    const int ME = 2, OTHER = 3;

    [Fact]
    public async Task A_report_is_announced_listed_and_read_also_after_a_restart()
    {
        await File(ME, 1);
        // Filing one report must cause a single push, which holds the new counts.
        Assert.Equal((1, 1, 0), Numbers(Assert.IsType<Resp.ReportCount>((await Player.HearPush()).Single().Message)));
        await File(ME, 2);
        // Both reports must survive this with their order, their times and their unread state.
        await Restart();
        await Player.Enter();

        var headers = (await List()).headers;
        Assert.Equal(["2", "1"], headers.Select(header => header.summaryData!.name));
        Assert.Equal((2, 2, 0), Numbers((await State()).reportCount!));
        Assert.All(headers, header => Assert.Equal((long)START, header.sent));

        var report = await Player.Ask<Resp.Report>("reports/read", new Req.ReportId { id = headers[0].id });
        Assert.Equal((true, 2), (report.header!.read, report.report!.monsterLevelFirstKillReport!.monsterLevel));
        // Reading one of the two moves it from unread to read, so (2, 2, 0) becomes (2, 1, 1).
        Assert.Equal((2, 1, 1), Numbers(await Player.Ask<Resp.ReportCount>("reports/count")));
    }

    [Fact]
    public async Task The_list_tells_of_guardian_material()
    {
        Resp.Reward[] loot = [new() { type = "GOLD" }, new() { type = "MONSTERMATERIAL_MONSTER_SIEGE_RHINO" }];
        // The material stands second in the loot, so the header must pick it out by its type and
        // not take the first reward.
        await Server.Step(push => Server.Get<ReportBook>().Add(ME, HuntDrafts.Hunt(new(), new(), new(), damage: 100, loot), push));
        Assert.Equal(loot[1].type, (await List()).headers.Single().summaryData!.guardianMaterial);
    }

    [Fact]
    public async Task Nobody_reaches_the_reports_of_another_player()
    {
        using var other = new PlainPlayer(Server.Url, "device-2");
        await other.Enter();
        await File(OTHER, 1);
        long theirs = (await other.Ask<Resp.ReportHeaderList>("reports/list", new Req.ReportRange { limit = 5 })).headers.Single().id;

        Assert.Empty((await List()).headers);
        await Refused(UNKNOWN_ID, "reports/read", new Req.ReportId { id = theirs });
        await Refused(UNKNOWN_ID, "reports/delete", new Req.ReportId { id = theirs });
        // Unlike the two requests above, those with lists are not refused for a foreign id; they
        // pass over it. The other player's report must still be there and unread at the end.
        await Player.Ask("reports/delete_by_ids", new Req.MessageIds { ids = [theirs] });
        await Player.Ask("reports/mark_read_by_ids", new Req.MessageIds { ids = [theirs] });
        await Player.Ask("reports/delete_all");
        Assert.Equal((1, 1, 0), Numbers(await other.Ask<Resp.ReportCount>("reports/count")));
    }

    /// <summary>The reports have the ids 1 to 5, so the list begins with 5.</summary>
    [Theory]
    [InlineData("mark_read_by_ids", 5, 3)]
    [InlineData("mark_all_read_except_by_ids", 5, 2)]
    [InlineData("delete_by_ids", 3, 0)]
    [InlineData("delete_all_except", 2, 0)]
    [InlineData("delete_all", 0, 0)]
    public async Task Lists_of_ids_choose_the_reports(string method, int left, int unread)
    {
        for (int i = 1; i <= 5; i++) await File(ME, i);
        var headers = (await List()).headers;
        // Chooses reports 4 and 1 and an id that does not exist, which must not count. Marking
        // these leaves 3 unread and marking all others leaves 2; deleting these leaves 3 reports
        // and deleting all others leaves 2.
        await Player.Ask($"reports/{method}", new Req.MessageIds { ids = [headers[1].id, headers[4].id, 77] });
        var count = await Player.Ask<Resp.ReportCount>("reports/count");
        Assert.Equal(left, count.count);
        // After a deletion the number of unread reports is not compared, so the 0 in those rows
        // has no meaning.
        if (method.StartsWith("mark", StringComparison.Ordinal)) Assert.Equal(unread, count.countUnread);
    }

    [Fact]
    public async Task Marked_reports_are_pushed_with_their_places_in_the_list()
    {
        for (int i = 1; i <= 5; i++)
        {
            await File(ME, i);
            // Takes away the pushes of the filing, so that later just those of the marking are
            // heard.
            await Player.HearPush();
        }
        var headers = (await List()).headers;
        await Player.Ask("reports/mark_all_read_except_by_ids", new Req.MessageIds { ids = [headers[2].id] });
        var pushes = await Player.HearPush();
        // Report 3 at place 2 stays unread and splits the list 5 4 3 2 1 into two runs, each
        // pushed with the place of its first header: 0 and 3. The counts follow as the last push.
        Assert.Equal([(0, "5 4"), (3, "2 1")], pushes.Select(push => push.Message).OfType<Resp.ReportHeaderList>()
            .Select(list => (list.offset, string.Join(" ", list.headers.Select(header => header.summaryData!.name)))));
        Assert.Equal((5, 1, 4), Numbers(Assert.IsType<Resp.ReportCount>(pushes[^1].Message)));
    }

    [Fact]
    public async Task The_oldest_report_makes_room_for_a_new_one()
    {
        await Server.Step(push =>
        {
            // Fills the book to its limit within one step, instead of one step for each report.
            for (int i = 1; i <= ReportBook.MOST; i++) File(ME, i, push);
        });
        // Three reports from place 497 on mean that 500 are kept. Each further one pushes out the
        // oldest, so the end of the list moves from 3 2 1 to 4 3 2 and then 5 4 3.
        var page = (await List(offset: 497, limit: 50)).headers;
        Assert.Equal(["3", "2", "1"], page.Select(header => header.summaryData!.name));

        await File(ME, 501);
        Assert.Equal(["4", "3", "2"], (await List(offset: 497, limit: 50)).headers.Select(header => header.summaryData!.name));
        await File(ME, 502);
        Assert.Equal(["5", "4", "3"], (await List(offset: 497, limit: 50)).headers.Select(header => header.summaryData!.name));
        // However large the limit in the request, a page has no more than 100 headers.
        Assert.Equal(100, (await List(offset: 0, limit: int.MaxValue)).headers.Count);
    }

    Task File(long player, int level) => Server.Step(push => File(player, level, push));

    /// <summary>
    /// For use inside a running step, whose push queue it takes; the overload above opens a step of
    /// its own.
    /// </summary>
    void File(long player, int level, PushQueue push) => Server.Get<ReportBook>().Add(player, HuntDrafts.FirstKill(level, new(), []), push);

    Task<Resp.ReportHeaderList> List(int offset = 0, int limit = 5) =>
        Player.Ask<Resp.ReportHeaderList>("reports/list", new Req.ReportRange { offset = offset, limit = limit });

    static (int All, int Unread, int Read) Numbers(Resp.ReportCount count) => (count.count, count.countUnread, count.countRead);
}
