/*
 * Checks how reports from the server are turned into troops, players, powers and results for the
 * reader, who is player 7. A test builds the body of a report, and Add stores its header and body
 * in ReportModel under one id; Battle does the same for battles with fixed participants. The tests
 * then question the report provider with that id. The server's definitions are loaded beforehand.
 */
using Tarvenor.Client.Tests.Model;
using Tarvenor.Frame.FeatureFlags;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Gear;
using Tarvenor.Model.Players;
using Tarvenor.Model.Reports;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Vocabulary;
using static Tarvenor.Proto.Shared.ReportSummary;
using static Tarvenor.Proto.Shared.TroopId;
using static Tarvenor.Ui.Data.Reports.BattlePhaseResult;

namespace Tarvenor.Client.Tests.Ui.Data;

/// <summary>Tests how the client interprets the contents of reports.</summary>
public sealed class ReportContentsTests : IDisposable
{
    /// <summary>
    /// The reports in these tests share one id, so a test that adds a second one relies on it
    /// replacing the first.
    /// </summary>
    const int ME = 7, ALLY = 8, ENEMY = 9, ID = 1;

    static readonly Shr.PlayerInfo s_me = new() { id = ME, name = "Me" }, s_ally = new() { id = ALLY, name = "Ally" },
        s_enemy = new() { id = ENEMY, name = "Enemy" };

    readonly FeatureRig _rig = new(serverTime: 1000);

    public ReportContentsTests()
    {
        _rig.Get<StartupDataModel>().Initialize(StaticDataBuilder.Build(new(1)), "");
        _rig.Get<PlayerModel>().Initialize(s_me, vipLevelUp: false);
    }

    public void Dispose() => _rig.Dispose();

    IReportDataProvider Reports => _rig.Get<IReportDataProvider>();

    [Fact]
    public void Troops_that_rose_as_undead_count_as_killed()
    {
        // The parts add up to the initial 10: 3 killed, 2 raised, 1 injured and 4 surviving.
        var summary = new Shr.Summary { initialAmount = 10, killedAmount = 3, raisedAmount = 2, injuredAmount = 1, survivingAmount = 4 };
        Battle(ReportSummary_SUCCESS_ATTACKING_CITY_BY_DOMINANCE, attackers: [new() { troopId = TroopId_TROOP_T1_DAMAGER, summary = summary }]);
        // Killed is 3 + 2 = 5, and the 2 raised are listed again on their own. The rows below the
        // total therefore add up to 12, so they must not be summed to get the total.
        Assert.Equal(
            [(ReportTroopType.Total, 10), (ReportTroopType.Injured, 1), (ReportTroopType.Killed, 5), (ReportTroopType.Raised, 2),
                (ReportTroopType.Survived, 4)],
            Troops(attacker: true).Select(troop => (troop.type, troop.amount)));
    }

    /// <summary>The player has contributed a third of the rally's power, and the ally is its leader.</summary>
    [Fact]
    public void A_rally_tells_each_player_his_part()
    {
        // The owner is an index into the troop owners that Battle sets up, not a player id: 0 is
        // the reader and 2 the ally.
        Battle(ReportSummary_SUCCESS_ATTACKING_CITY_BY_DOMINANCE, attackers: [Sent(100, owner: 0), Sent(200, owner: 2)]);
        List<UiPlayerInfo> attackers = [];
        Reports.GetPlayerInfos(ID, attackers: true, ref attackers);
        // The leader comes first, although his troops are second in the statistics.
        Assert.Equal([ALLY, ME], attackers.Select(player => player.id));
        Assert.True(Reports.IsRally(ID) && Reports.IsAttacker(ID, ME) && !Reports.IsAttacker(ID, ENEMY));
        // The reader sent 100 of 300 equal troops, and 33.3 % becomes 33. The lost power is found
        // by the owner's index and is not calculated from the troops.
        Assert.Equal((33, 50, 30), (Reports.GetPowerPercent(ID), Reports.GetLostPower(ID, ME), Reports.GetLostPower(ID, ALLY)));
        // Roles are flags, so a leader is also marked as an attacker.
        Assert.Equal(ReportParticipantRole.Attacker | ReportParticipantRole.Leader, Reports.GetPlayerRole(ID, ALLY));
    }

    /// <summary>Attacker and defender receive the same phases.</summary>
    [Theory]
    [InlineData(ReportSummary_SUCCESS_ATTACKING_CITY_BY_DOMINANCE, "SIEGE", Won, Skipped)]
    [InlineData(ReportSummary_FAILURE_DEFENDING_CITY_BY_DOMINANCE, "SIEGE MAIN", Lost, Lost)]
    [InlineData(ReportSummary_SUCCESS_DEFENDING_CITY_BY_DOMINANCE, "", Won, Won)]
    public void Phases_are_won_or_lost_by_the_reader(Shr.ReportSummary summary, string wonByAttacker, BattlePhaseResult siege, BattlePhaseResult field)
    {
        // The named phases are sent as won by the attacker, whoever reads the report.
        Battle(summary, attackers: [], phases: wonByAttacker.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        Reports.GetBattlePhaseResult(ID, out var first, out var second);
        // With the siege alone won by the attacker, the field battle did not take place and is
        // Skipped. When the attacker has won both phases, the defender reads the same data as Lost
        // and Lost.
        Assert.Equal((siege, field), (first, second));
    }

    /// <summary>
    /// Accuracy is what the tolerance leaves of 100 %: 1 - 0.125 = 87.5 %, rounded up to 88. A
    /// tolerance of -1 means that it is unknown and is passed on as -1.
    /// </summary>
    [Theory]
    [InlineData(0.125f, 88)]
    [InlineData(0.25f, 75)]
    [InlineData(-1, -1)]
    public void Spies_know_how_exact_they_are(float tolerance, int accuracy)
    {
        Add(ReportSummary_SPY_SUCCESSFULLY_SPIED, new()
        {
            reportType = Shr.ReportType.ReportType_SPY_REPORT,
            spyReport = new() { defendingPlayer = s_enemy, troops = new() { tolerance = tolerance, totalAmount = 250 } },
        });
        Assert.Equal(accuracy, Reports.GetAccuracy(ID, ReportTroopType.SpiedTroops));
        List<ReportTroop> troops = [];
        Reports.GetTroops(ID, ENEMY, ref troops);
        // The spies report a total without kinds of troops, so the result is one row with an
        // INVALID id and the amount 250.
        Assert.Equal((UiTroopId.INVALID, 250), (troops.Single().id, troops.Single().amount));
    }

    /// <summary>
    /// A level of 0 means that the spies did not learn it. The evolution then becomes -1 too, since
    /// 0 could be mistaken for a real value.
    /// </summary>
    [Theory]
    [InlineData(0, 0, -1, -1)]
    [InlineData(9, 2, 9, 2)]
    public void Spies_may_not_learn_the_level_of_a_guardian(int told, int toldEvolution, int level, int evolution)
    {
        Add(ReportSummary_SPY_SUCCESSFULLY_SPIED, new()
        {
            reportType = Shr.ReportType.ReportType_SPY_REPORT,
            spyReport = new() { defendingPlayer = s_enemy, guardians = new() { guardians = [new() { name = "A", level = told, evolution = toldEvolution }] } },
        });
        // The guardian is asked for by role and by the id of the defending player.
        Assert.True(Reports.GetGuardians(ID, ReportGuardianType.Defender, ENEMY, out var guardians));
        var guardian = guardians!.Single();
        Assert.Equal((level, evolution), (guardian.level, guardian.evolution));
    }

    /// <summary>Some messages contain only the number of hunters.</summary>
    [Fact]
    public void Hunters_without_statistics_are_counted_once()
    {
        Add(ReportSummary_MONSTER_BATTLE_FAILED, new()
        {
            reportType = Shr.ReportType.ReportType_MONSTER_BATTLE_REPORT,
            monsterBattleReport = new() { sentTroops = 100, injuredTroops = 30, attackedMonster = new() { healthPercentage = 40 } },
        });
        // The survivors are calculated as 100 - 30 = 70. Asking twice shows that the rows made up
        // for the missing statistics are not added again by the second call.
        for (int i = 0; i < 2; i++) Assert.Equal([100, 30, 70], Troops(attacker: true).Select(troop => troop.amount));
        Reports.GetBattlePhaseResult(ID, out _, out var field);
        // The hunt has failed and the monster keeps 40 % of its health, so the field battle counts
        // as Lost.
        Assert.Equal(Lost, field);
    }

    /// <summary>The reader may have given his own guardian of that kind something else to wear.</summary>
    [Fact]
    public void A_guardian_was_as_strong_as_with_the_gear_that_he_wore()
    {
        var definitions = StaticDataBuilder.Build(new(1));
        // Crafting is switched on and the gear is defined before any power is asked for, so that
        // the piece worn can be looked up by its id.
        _rig.Get<FeatureFlagModel>().Initialize([new() { flag = FeatureFlags.ENABLE_CRAFTING, isActive = true }]);
        _rig.Get<GuardianGearDataModel>().InitializeStaticData(definitions.guardianGearDefinitions, 1, []);
        var piece = definitions.guardianGearDefinitions[0];
        Shr.GuardianValues guardian = new() { guardian = new() { guardianId = "MONSTER_HEALER_TREE", level = 5, owner = s_me } };
        // The power without gear must be taken first, because the same guardian object is changed
        // afterwards.
        long plain = PowerOfHunt();
        guardian.equippedGear = [new() { gearId = piece.gearId }];
        // The piece adds exactly its own power, and it comes from the report. The reader's own
        // guardians are not set up in this test.
        Assert.Equal(plain + piece.equipPower, PowerOfHunt());

        // Adds the report anew at each call, because the guardian has changed in between. It reads
        // the variable of the enclosing test, so the second call sends him with his gear.
        long PowerOfHunt()
        {
            Add(ReportSummary_MONSTER_BATTLE_FAILED, new()
            {
                reportType = Shr.ReportType.ReportType_MONSTER_BATTLE_REPORT,
                monsterBattleReport = new() { attacker = new() { guardians = [guardian] } },
            });
            Reports.GetPower(ID, ME, out long own, out _);
            return own;
        }
    }

    [Fact]
    public void Guardian_material_is_the_news_of_a_hunt()
    {
        // The material is part of the header's summary data, while the body of the report stays
        // empty. Its name is converted to the interface's resource type.
        Add(ReportSummary_MONSTER_BATTLE_CAUSED_DAMAGE_GOT_REWARD_KILLED_MONSTER,
            new() { reportType = Shr.ReportType.ReportType_MONSTER_BATTLE_REPORT }, new() { guardianMaterial = "MONSTERMATERIAL_MONSTER_SIEGE_RHINO" });
        Reports.GetHeaderInfo(ID, out var header);
        // The find also decides the subject line, which speaks of the material and not of the
        // battle.
        Assert.Equal((UiResourceType.MonsterMaterialSiegeRhino, "You have found guardian material!"),
            (header.collectedGuardianMaterial, Reports.GetSubject(ID)));
    }

    [Fact]
    public void An_owner_who_rescues_his_guardian_is_its_rescuer()
    {
        // The changes in experience are a list of their own beside the guardians, matched by
        // position: the first change, -500, belongs to the first guardian.
        Add(ReportSummary_OWN_GUARDIAN_RESCUED, new()
        {
            reportType = Shr.ReportType.ReportType_GUARDIAN_RESCUED_REPORT,
            guardianReport = new() { guardian = [new() { guardianId = "A", owner = s_me, capturedBy = s_enemy }], experienceChange = [-500] },
        });
        // The captor takes the place of the attacker and the owner that of the defender. Here the
        // owner is the rescuer as well.
        Assert.Equal((ME, ENEMY, ME), (Reports.GetRescuer(ID).id, Reports.GetLeaderId(ID, attacker: true), Reports.GetLeaderId(ID, attacker: false)));
        Assert.True(Reports.GetGuardians(ID, ReportGuardianType.Rescued, -1, out var rescued));
        Assert.Equal(-500, rescued!.Single().xpChange);
        // The same guardian must not turn up under another role: he was rescued, so nobody has
        // escaped.
        Assert.False(Reports.GetGuardians(ID, ReportGuardianType.Escaped, -1, out _));
    }

    [Fact]
    public void An_unknown_resource_has_no_name_and_no_report_has_no_contents()
    {
        // The name is one that the client's enum does not contain, as can happen when the server
        // knows more resources.
        Add(ReportSummary_TRADE_RECEIVED, new()
        {
            reportType = Shr.ReportType.ReportType_TRADE_REPORT,
            tradeReport = new() { resources = [new() { resourceName = "ResourceName_AMBER", amount = 5 }] },
        });
        // An unknown name becomes Invalid but keeps its amount of 5. Index 1 lies beyond the
        // single resource and gives 0.
        Assert.Equal((UiResourceType.Invalid, 5, 0), (Reports.GetResourceType(ID, 0), Reports.GetResourceAmount(ID, 0), Reports.GetResourceAmount(ID, 1)));
        // No report has the id 99. The answers are then neutral values, with -1 for the amount
        // left, and no exception is thrown.
        Assert.Equal((0, -1, false), (Reports.GetResourceTypeCount(99), Reports.GetResourceAmountLeft(99, 0), Reports.GetTroops(99, true, ref s_none)));
    }

    /// <summary>
    /// A field, because an argument passed by ref needs a variable and the test needs no list
    /// otherwise.
    /// </summary>
    static List<ReportTroop> s_none = [];

    /// <summary>
    /// All troops sent also survive, so the lost power in the rally cannot come from these numbers.
    /// </summary>
    static Shr.BattleStatistics Sent(int amount, int owner) =>
        new() { troopId = TroopId_TROOP_T1_DAMAGER, troopOwnerIndex = owner, summary = new() { initialAmount = amount, survivingAmount = amount } };

    /// <summary>
    /// Starts with a fresh list at each call, so rows from an earlier question cannot mix with the
    /// new ones.
    /// </summary>
    List<ReportTroop> Troops(bool attacker)
    {
        List<ReportTroop> troops = [];
        Reports.GetTroops(ID, attacker, ref troops);
        return troops;
    }

    /// <summary>
    /// Sets up a battle led by the ally against the enemy, with the reader first among the troop
    /// owners. The power values are listed in another order than the owners, so they have to be
    /// matched by index. A phase name that the enum lacks makes Enum.Parse throw.
    /// </summary>
    void Battle(Shr.ReportSummary summary, List<Shr.BattleStatistics> attackers, string[]? phases = null) => Add(summary, new()
    {
        reportType = Shr.ReportType.ReportType_BATTLE_REPORT,
        battleReport = new()
        {
            enemy = s_enemy,
            troopOwners = [s_me, s_enemy, s_ally],
            leadingAttacker = s_ally,
            leadingDefender = s_enemy,
            attacker = new() { statistics = attackers, powerValues = [new() { ownerIndex = 2, lostPower = 30 }, new() { ownerIndex = 0, lostPower = 50 }] },
            defender = new(),
            battlePhaseResults = [.. (phases ?? [])
                .Select(phase => new Shr.BattlePhaseResult { type = Enum.Parse<Shr.BattlePhaseType>($"BattlePhaseType_{phase}"), attackerWon = true })],
        },
    });

    /// <summary>
    /// Stores a report in two steps, as header and as message. The header takes its type from the
    /// body so that the two agree, and it has summary data even when a test gives none.
    /// </summary>
    void Add(Shr.ReportSummary summary, Shr.Report body, Resp.ReportSummaryData? data = null)
    {
        var header = new Resp.ReportHeader { id = ID, summary = summary, reportType = body.reportType, summaryData = data ?? new() };
        var model = _rig.Get<ReportModel>();
        model.Add([header], 0);
        // The message carries the same header object that was added to the list, which ties the
        // body to its entry there.
        model.AddMessage(new() { header = header, report = body });
    }
}
