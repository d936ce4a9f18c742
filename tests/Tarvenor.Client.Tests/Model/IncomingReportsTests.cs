/*
 * Checks how reports on approaching marches are sorted and when they raise an alarm. Reports are
 * pushed through the service, and results are read from the model, its data provider or the
 * signals noted in the Journal. The outcome depends on the march type, on whether the player is
 * the direct target, and on the arrival compared with the server time.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Marches;
using Tarvenor.Model.Reports;
using Tarvenor.Net;
using Tarvenor.Ui.Data.Marches;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Client.Tests.Model;

public sealed class IncomingReportsTests : IDisposable
{
    /// <summary>
    /// The clock starts at 800, so that an arrival at 799 lies in the past.
    /// </summary>
    readonly FeatureRig _rig = new(serverTime: 800);

    IncomingReportsModel Model => _rig.Get<IncomingReportsModel>();
    IIncomingReportsDataProvider Reports => _rig.Get<IIncomingReportsDataProvider>();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Attacks_friends_and_marches_on_the_alliance_are_kept_apart()
    {
        Push(Report(1, MarchType_PLUNDER));
        Push(Report(2, MarchType_TRADE));
        Push(Report(3, MarchType_ATTACK, isDirect: false));
        Push(Report(4, MarchType_OCCUPIER));

        // The 99 shows that the list is emptied before it is filled. Report 3 is known by its id,
        // but as it isn't aimed at the player it is neither listed nor an attack; report 4, an
        // occupier, is not kept at all.
        List<long> ids = [99];
        Reports.GetAllIncomingReportIds(ref ids);
        Assert.Equal([2, 1], ids);
        Assert.Equal((true, false, false), (Reports.IsIncomingAttack(1), Reports.IsIncomingAttack(2), Reports.IsIncomingAttack(3)));
        Assert.Equal((true, false), (Reports.HasCurrentId(3), Reports.HasCurrentId(4)));
    }

    [Fact]
    public void An_ignored_attack_raises_no_alarm_until_another_one_comes()
    {
        Push(Report(1, MarchType_PLUNDER, arrival: 1000));
        Push(Report(2, MarchType_PLUNDER, arrival: 900));
        Push(Report(3, MarchType_PLUNDER, arrival: 799));
        // Report 3 arrived at 799 and no longer counts, so 900 is the earliest. With report 2
        // ignored, the next is 1000.
        Assert.Equal(900, Reports.GetEarliestIncomingAttackTime());
        Model.AddToIgnoreList(2);
        Assert.Equal(1000, Reports.GetEarliestIncomingAttackTime());
        // Deleting a report also takes it off the ignore list, which would otherwise keep ids of
        // marches that are gone.
        Push(Report(2, MarchType_PLUNDER), ServerActionType.DELETE);
        Assert.False(Model.IsIgnored(2));
    }

    /// <summary>
    /// The same report is pushed twice. The march signal is sent both times, hence "1 1", but the
    /// building alarm comes once and for the attack alone, not for support or espionage.
    /// </summary>
    [Theory]
    [InlineData(MarchType_ATTACK, "AllianceBuildingType_CITADEL 1 1")]
    [InlineData(MarchType_RALLY_SUPPORT, "1 1")]
    [InlineData(MarchType_ESPIONAGE, "1 1")]
    public void A_building_of_the_alliance_raises_the_alarm_once_for_each_attack(Shr.MarchType type, string alarms)
    {
        // Here type is the building type from the signal and hides the march type of the test.
        _rig.Get<AllianceBuildingUnderAttackSignal>().AddListener(type => _rig.Journal.Add($"{type}"));
        _rig.Get<IncomingHostileMarchAddedSignal>().AddListener(id => _rig.Journal.Add($"{id}"));
        for (int i = 0; i < 2; i++)
        {
            var report = Report(1, type, isDirect: false);
            report.targetType = Shr.TargetType.TargetType_ALLIANCE_BUILDING;
            report.allianceBuildingType = Shr.AllianceBuildingType.AllianceBuildingType_CITADEL;
            Push(report);
        }
        Assert.Equal(alarms, string.Join(' ', _rig.Journal));
    }

    void Push(Shr.IncomingReport report, ServerActionType action = ServerActionType.SAVE) => _rig.Push<IReportService>(report, action);

    static Shr.IncomingReport Report(long id, Shr.MarchType type, bool isDirect = true, long arrival = 2000) =>
        new() { id = id, marchType = type, directlyTargeted = isDirect, arrivalAt = arrival };
}
