/*
 * Checks the rules that turn report data into what a report shows: its modules, the style of each
 * side, the name of a role, the credited kills and the rows that compare guardians. Each test
 * calls one static method with plain values, so no report has to be opened. Summaries are given as
 * numbers and cast to Shr.ReportSummary.
 */
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Screens.Reports;
using Tarvenor.Ui.Screens.Reports.Modules;
using Tarvenor.Ui.Screens.Reports.Participants;
using Tarvenor.Vocabulary;
using static Tarvenor.Ui.Data.Reports.ReportParticipantRole;
using static Tarvenor.Ui.Screens.Reports.ModuleType;

namespace Tarvenor.Client.Tests.Ui.Screens;

public sealed class ReportRulesTests
{
    /// <summary>
    /// The modules are compared as a sequence, so their order counts as well: 77 puts
    /// AllianceBuildingTarget before Parties.
    /// </summary>
    [Theory]
    [InlineData(60, Parties, DemolishDetails)]
    [InlineData(69, ConstructedDetails)]
    [InlineData(71, Parties, DestroyedDetails)]
    [InlineData(73, Parties)]
    [InlineData(76, Parties, DestroyedDetails)]
    [InlineData(77, AllianceBuildingTarget, Parties)]
    public void Alliance_buildings_have_modules_by_their_fate(int summary, params ModuleType[] modules) =>
        Assert.Equal(modules, UiReport.GetAllianceBuildingModules((Shr.ReportSummary)summary));

    /// <summary>The reader's side has the default style, and the enemy's side the disabled one.</summary>
    [Theory]
    [InlineData(3, UiMailType.BattleReport, UiStyleType.Default, UiStyleType.Disabled)]
    [InlineData(0, UiMailType.TradeReport, UiStyleType.Default, UiStyleType.Selected)]
    [InlineData(61, UiMailType.AllianceBuildingReport, UiStyleType.Default, UiStyleType.Selected)]
    [InlineData(71, UiMailType.AllianceBuildingReport, UiStyleType.Disabled, UiStyleType.Default)]
    [InlineData(73, UiMailType.AllianceBuildingReport, UiStyleType.Default, UiStyleType.Disabled)]
    [InlineData(77, UiMailType.AllianceBuildingReport, UiStyleType.Default, UiStyleType.Disabled)]
    public void Sides_are_coloured_by_who_is_the_enemy(int summary, UiMailType type, UiStyleType left, UiStyleType right) => Assert.Equal(
        (left, right), (UiReportPartyInfo.GetStyle(true, (Shr.ReportSummary)summary, type),
            UiReportPartyInfo.GetStyle(false, (Shr.ReportSummary)summary, type)));

    /// <summary>
    /// A preferred role counts only if the participant has it. With owner, rescuer and defender
    /// set, preferring the rescuer gives "role_rescuer", and Invalid gives "role_owner". An
    /// attacking leader is named as attacker, and a leader without another role gets null.
    /// </summary>
    [Theory]
    [InlineData(Defender | GuardianRescuer, GuardianRescuer, "role_rescuer")]
    [InlineData(GuardianOwner | GuardianRescuer | Defender, GuardianRescuer, "role_rescuer")]
    [InlineData(GuardianOwner | GuardianRescuer | Defender, Invalid, "role_owner")]
    [InlineData(Attacker | Leader, GuardianRescuer, "Attacker")]
    [InlineData(Leader, Invalid, null)]
    public void The_preferred_role_is_named_first(ReportParticipantRole roles, ReportParticipantRole preferred, string? key) =>
        Assert.Equal(key, UiReportRole.GetRoleKey(roles, preferred));

    /// <summary>
    /// The share is killed * own / total: 10 * 1,000 / 4,000 is 2.5 and gives 2. A total of 0 must
    /// give 0 instead of failing. The last row has powers beyond the range of int, and its product
    /// of 8 * 10^18 still fits into a long.
    /// </summary>
    [Theory]
    [InlineData(1_000, 4_000, 10, 2)]
    [InlineData(0, 0, 10, 0)]
    [InlineData(4_000_000_000, 4_000_000_000, 2_000_000_000, 2_000_000_000)]
    public void Fallen_enemies_are_credited_by_power(long own, long total, long killed, int credited) =>
        Assert.Equal(credited, UiReportParticipant.GetAmountOfKilledEnemyTroops(own, total, killed));

    /// <summary>
    /// C with 900 outranks A with 500 and gets a row without an attacker. A then shares the next
    /// row with B, where Math.Max picks A's 500 over B's 100.
    /// </summary>
    [Fact]
    public void Guardians_stand_beside_each_other_the_strongest_first() => Assert.Equal(
        [(null, "C", 900L), ("A", "B", 500)],
        UiReportPowerComposition.Pair([("A", 500)], [("B", 100), ("C", 900)])
            .Select(row => (row.guardianAttacker, row.guardianDefender, Math.Max(row.powerAttacker, row.powerDefender))));
}
