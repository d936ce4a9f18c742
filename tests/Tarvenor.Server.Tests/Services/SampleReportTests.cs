/*
 * Checks the sample reports, which cover the possible outcomes, against what clients expect to
 * find in them. The first test has a developer command file them all for the player and reads them
 * back through requests; the other two take them directly from SampleReports on the server. The
 * table s_parts links each report type to the part that must be filled, and serves as the list of
 * types that have to appear.
 */
using Tarvenor.Server.Services.Reports.Samples;
using static Tarvenor.Proto.Shared.ReportType;

namespace Tarvenor.Server.Tests.Services;

/// <summary>Checks every kind of report for the fields that clients read without a check.</summary>
public sealed class SampleReportTests : CityTest
{
    const int ME = 2;

    /// <summary>
    /// The five guardian types share one part. A new type of report needs an entry here, or the
    /// comparison of the types fails.
    /// </summary>
    static readonly Dictionary<Shr.ReportType, Func<Shr.Report, object?>> s_parts = new()
    {
        [ReportType_FARMING_REPORT] = report => report.farmingReport,
        [ReportType_BATTLE_REPORT] = report => report.battleReport,
        [ReportType_SPY_REPORT] = report => report.spyReport,
        [ReportType_MONSTER_BATTLE_REPORT] = report => report.monsterBattleReport,
        [ReportType_GUARDIAN_ESCAPED_REPORT] = report => report.guardianReport,
        [ReportType_GUARDIAN_RESCUED_REPORT] = report => report.guardianReport,
        [ReportType_GUARDIAN_RELEASED_REPORT] = report => report.guardianReport,
        [ReportType_SPY_DETECTED_REPORT] = report => report.spyDetectedReport,
        [ReportType_GAME_EVENT_REPORT] = report => report.gameEventReport,
        [ReportType_MONSTER_LEVEL_FIRST_KILL_REPORT] = report => report.monsterLevelFirstKillReport,
        [ReportType_RALLY_CANCEL_REPORT] = report => report.rallyCancelledReport,
        [ReportType_TRADE_REPORT] = report => report.tradeReport,
        [ReportType_GUARDIAN_SACRIFICED_REPORT] = report => report.guardianReport,
        [ReportType_GUARDIAN_CAPTURED_REPORT] = report => report.guardianReport,
        [ReportType_REWARD_REPORT] = report => report.rewardReport,
        [ReportType_SCHEDULED_EVENT_REPORT] = report => report.scheduledEventReport,
        [ReportType_ALLIANCE_BUILDING_REPORT] = report => report.allianceBuildingReport,
    };

    [Fact]
    public async Task Every_outcome_has_a_report_with_the_one_part_that_fits_its_type()
    {
        await Server.Developer.Run(ME, "reports/seed_all");
        // A page holds at most 100 headers, so all samples must fit into one for the counts below
        // to be right.
        var headers = (await Player.Ask<Resp.ReportHeaderList>("reports/list", new Req.ReportRange { limit = 100 })).headers;
        // Exactly one value of the enum is left without a sample.
        Assert.Equal(Enum.GetValues<Shr.ReportSummary>().Length - 1, headers.Select(header => header.summary).Distinct().Count());
        Assert.Equal(s_parts.Keys.Order(), headers.Select(header => header.reportType).Distinct().Order());
        foreach (var header in headers)
        {
            var report = await Player.Ask<Resp.Report>("reports/read", new Req.ReportId { id = header.id });
            Assert.Equal(header.reportType, report.report!.reportType);
            Assert.NotNull(s_parts[header.reportType](report.report));
            // Asks for all parts, drops those that are null and counts the rest. Distinct is
            // needed because the five guardian entries return the same object, which would
            // otherwise count five times.
            Assert.Single(s_parts.Values.Select(part => part(report.report)).OfType<object>().Distinct());
            Assert.True(header is { sender: not null, summaryData: not null }, $"{header.summary}");
            bool isEvent = header.reportType is ReportType_GAME_EVENT_REPORT or ReportType_SCHEDULED_EVENT_REPORT;
            // Events do not happen at a place on the map, so their headers must have no
            // coordinates, and the headers of other reports must have them.
            Assert.Equal(isEvent, header.summaryData!.coordinates == null);
        }
    }

    [Fact]
    public async Task Battle_reports_name_everybody_who_fought()
    {
        var reports = await Server.Run(_ => Server.Get<SampleReports>().All(ME).ToArray());
        // OfType also drops the null of reports that are not about a battle.
        foreach (var battle in reports.Select(report => report.report!.battleReport).OfType<Shr.BattleReport>())
        {
            bool isDungeon = battle.dungeonApostateInfo != null;
            Assert.True(battle is { attacker: not null, defender: not null, leadingAttacker: not null });
            Assert.True(battle is { attackerCity: not null, defenderCity: not null, battleGround: not null });
            // A dungeon has no player as defender, so leadingDefender must be missing and the
            // attacker is the sole owner of troops. Otherwise there are two owners.
            Assert.Equal(isDungeon, battle.leadingDefender == null);
            Assert.Equal(isDungeon ? 1 : 2, battle.troopOwners.Count);
            // Follows the index of each group of troops into the list of owners, which must lead
            // to the attacker; an index out of range would throw.
            Assert.All(battle.attacker!.statistics, troops => Assert.Equal(battle.leadingAttacker!.id, battle.troopOwners[troops.troopOwnerIndex].id));
            Assert.NotEmpty(battle.battlePhaseResults);
            Assert.NotEmpty(battle.attacker.powerValues);
        }
    }

    /// <summary>In a battle, the winner must also have won the last phase, because clients display both.</summary>
    [Fact]
    public async Task Phases_fit_the_outcome()
    {
        var reports = await Server.Run(_ => Server.Get<SampleReports>().All(ME).ToArray());
        foreach (var report in reports.Where(report => report.report!.battleReport != null))
        {
            // The reader's side and success are taken from the name of the summary, so this
            // depends on how the enum values are named.
            string name = report.header!.summary.ToString();
            bool readerWon = name.Contains("SUCCESS", StringComparison.Ordinal), readerAttacked = name.Contains("ATTACKING", StringComparison.Ordinal);
            // The attacker won if the reader attacked and won, or defended and lost. For a reader
            // who defended with success, true == false gives false, so the last phase must be lost
            // for the attacker.
            Assert.Equal(readerWon == readerAttacked, report.report!.battleReport!.battlePhaseResults[^1].attackerWon);
        }
    }
}
