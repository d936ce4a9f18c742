/*
 * Checks reports from both ends, by comparing what the client shows with figures taken from the
 * server, from the client's own data or from the drafted report. Some tests bring the event about
 * by play, with a march, an attack or spies; others file a drafted report in ReportBook, by Tell
 * or inside Let, which is quicker and fixes the numbers. Either way the report is then opened as
 * the newest one and its visible texts are compared. The tests share only the rig and the player's
 * id, which the constructor prepares. Figures that the event or later commands change must be read
 * beforehand.
 */
using Tarvenor.Rules.Battles;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Gear;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.Services.Reports;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Reports.Modules;
using Tarvenor.Ui.Screens.Reports.Participants;
using Tarvenor.Vocabulary;
using Tarvenor.Vocabulary.Converters;
using MarchOrders = Tarvenor.Model.Marches.MarchOrders;

namespace Tarvenor.Play.Tests;

/// <summary>Tests that the numbers in reports match the actual events.</summary>
public sealed class ReportFiguresTests : IDisposable
{
    /// <summary>
    /// The size of the army that March sends, which the report of the hunt must repeat as its
    /// total.
    /// </summary>
    const int SPEARS = 20;

    /// <summary>
    /// xUnit creates the class anew for each test case, so every case plays with a rig of its own
    /// and may change the city freely.
    /// </summary>
    readonly PlayRig _play = new();
    readonly long _player;

    /// <summary>
    /// The id is read once the city has been reached. The tests pass it to the server's services as
    /// the owner of reports, armies and modifiers.
    /// </summary>
    public ReportFiguresTests()
    {
        _play.PlayUntilCity();
        _player = _play.PlayerId;
    }

    public void Dispose() => _play.Dispose();

    [Fact]
    public void A_hunt_tells_what_it_has_brought()
    {
        // Every stock is noted before the march, because the kind of loot is known only when the
        // report is open.
        var stocks = Enum.GetValues<UiResourceType>().ToDictionary(type => type, Stock);
        // March comes back only when the army is home, so the loot can be compared with the stocks
        // right away.
        March(near => near.Add(_play.Server.Get<Wildlife>().Monster("MONSTER_ASSASSIN_CROCODILE", level: 1), Tile()), WmEntityType.Monster);
        _play.OpenNewestReport();
        Assert.Equal($"{SPEARS}", _play.Figure("Total"));
        var reports = UiView.Data.ReportDataProvider;
        long id = UiView.SelectionModel.SelectedMailId;
        // Inactive entries are left out, because only the visible ones are matched with rewards
        // below.
        var loot = _play.Rig.FindAll<UiReportResourceEntry>().Where(entry => entry.SceneObject.ActiveInHierarchy).ToArray();
        // Without this check a report with no loot would pass, as the loop would have nothing to
        // compare.
        Assert.NotEmpty(loot);
        for (int i = 0; i < loot.Length; i++)
        {
            // Reward i is compared with visible entry i, so the entries must be found in the order
            // of the report's rewards.
            reports.GetReward(id, i, out string? category, out string? type, out int amount);
            // Other categories, such as items, have no stock in the city to compare with.
            if (category != "RESOURCE") continue;
            var resource = UiEnumHelper.GetResourceTypeFromItem(type!);
            // The city has produced some resources in the meantime.
            Assert.InRange(Stock(resource) - stocks[resource], amount, amount + 200);
            Assert.Equal($"{amount:N0}", loot[i].m_item.m_itemCount!.Value);
        }
    }

    [Fact]
    public void Gatherers_tell_what_they_took_and_what_is_left()
    {
        const int stock = 5_000;
        var ground = March(near => near.Add(Ground(stock), Tile()), WmEntityType.FarmingGround);
        // Asks the server what remains. A ground that is no longer in the table counts as empty,
        // so everything has then been taken. If 4,600 of 5,000 are left, the report must show both
        // 400 and 4,600.
        int left = _play.Ask(world => (int)(world.Table<MapThingRow>().All.FirstOrDefault(thing => thing.Id == ground)?.Amount ?? 0));
        _play.OpenNewestReport();
        Assert.True(_play.Sees($"{stock - left:N0}") && _play.Sees($"{left:N0}"));
    }

    [Fact]
    public void An_old_report_tells_where_the_player_lived_then_and_how_strong_he_was()
    {
        var ground = new Resp.MapFarmingGround { resource = Shr.ResourceName.ResourceName_GOLD, level = 1, coordinates = new() };
        // Both must be read before the report is filed and the city changes, since they are the
        // values the report has to keep.
        var (home, power) = _play.Ask(_ => (_play.Server.Get<MapBook>().CityOf(_player)!.Value.Tile, _play.Server.Get<PlayerBook>().Info(_player).power));
        // The report is filed directly, without a march, so that nothing but the commands below
        // changes between filing and reading.
        _play.Let(push => _play.Server.Get<ReportBook>().Add(_player,
            GatheringDrafts.Ended(Shr.ReportSummary.ReportSummary_FARMING_ENDED_FARMING_GROUND_DEPLETED, ground, gathered: 10, []), push));
        // Place, power and alliance all change after the report was filed. If the client filled
        // the report from current data, the comparison at the end would fail.
        _play.Command("city/teleport", _play.Ask(_ => Tile()).ToMessage());
        _play.Command("city/max_city");
        _play.Command("alliance/fill", ("members", 3));
        _play.OpenNewestReport(UiMailType.FarmingReport);
        var player = _play.Seen<UiReportParties>().m_left.m_player;
        // In this kind of report the field for lost power holds the strength the player had then,
        // and the level stays empty.
        Assert.Equal(($"{home.X}", $"{home.Y}", $"{power:N0}", ""),
            (player.m_mapPosX.Value, player.m_mapPosY.Value, player.m_lostPower.Value, player.m_level.Value));
    }

    /// <summary>
    /// The attackers are the same kind of army in both cases, made for an empty city: 3 defenders
    /// are beaten, while 20,000 win and can tell of the enemy.
    /// </summary>
    [Theory]
    [InlineData(3, "Defeat", false)]
    [InlineData(20_000, "Victory!", true)]
    public void An_attacked_city_tells_who_has_fallen_and_survivors_tell_of_the_enemy(int spears, string outcome, bool hasSurvivors)
    {
        // The order matters. The troops go first and the shield is set to 0, then the attack is
        // ordered, and only while it is under way does the city get its defenders. Set earlier,
        // they would influence the size of the attacking army.
        _play.Command("troops/kill_all");
        _play.Change(_ => _play.Server.Get<CityBook>().Shield(_player, 0));
        _play.Command("march/attack_me", ("seconds", 5)); // an army that is adapted to the defenders of the empty city
        _play.Command("troops/set", new Req.TroopDataList { troops = [new() { troopId = Shr.TroopId.TroopId_TROOP_T1_DAMAGER, amount = spears }] });
        // Any report ends the wait, so the player must not have one before the attack.
        _play.RunUntil(() => UiView.Data.ReportDataProvider.GetCount() > 0, 20, "attacked");
        _play.OpenNewestReport(UiMailType.BattleReport);
        Assert.True(_play.Sees(outcome));
        Assert.Equal($"{spears:N0}", _play.Figure("Total"));
        // The unhurt are compared with the spears that the client counts in the city after the
        // battle, not with a fixed number.
        Assert.Equal($"{Spears():N0}", _play.Figure("Unhurt"));
        // Each of these captions must be there if somebody survived, and must be missing if nobody
        // did.
        Assert.All(["Defeated enemies", "Strength in %", "Power"], words => Assert.Equal(hasSurvivors, _play.Sees(words)));
    }

    [Fact]
    public void Good_spies_count_every_soldier()
    {
        var (city, troops) = _play.Ask(world =>
        {
            // Raises the accuracy of the player's spies, so that their report can give the exact
            // numbers of soldiers compared at the end.
            world.Table<ModifierRow>()
                .Add(_player, "test", new() { Target = Shr.ModifierTarget.ModifierTarget_SPY_ACCURACY, Factor = 1, ExpiresAt = (long)world.Now + 100_000 });
            var map = _play.Server.Get<MapBook>();
            var home = map.CityOf(_player)!.Value.Tile;
            // The nearest bot is chosen to keep the way of the spies short, as they may have to go
            // several times.
            long victim = _play.Server.Get<BotRoster>().All.Select(bot => bot.Id).MinBy(bot => map.CityOf(bot)!.Value.Tile.DistanceTo(home));
            // The garrison is noted before the first spy leaves, and must stay the same until the
            // last report is read.
            return (map.CityOf(victim)!.Value.Id, _play.Server.Get<Garrisons>().BookOf(victim).Of(victim).Troops);
        });
        var reports = UiView.Data.ReportDataProvider;
        // Spies can fail, so up to 29 are sent, one after another, until the newest report tells
        // of success. The first round depends on an empty list of reports not counting as a
        // success.
        for (int sent = 1; sent < 30 && !reports.GetSpyWasSuccessful(reports.GetId(0)); sent++)
        {
            _play.Get<MarchOrders>().Send(march => march.SendSpy(city, WmEntityType.City, 0, UiResourceType.Gold, shield: true), () => { });
            // Each march must bring exactly one report: the third spy is back when there are
            // three.
            _play.RunUntil(() => reports.GetCount() == sent, 2_000, "told by spies");
            _play.OpenNewestReport();
            // Two clicks on the top bar, a second apart, lead out of the report. The next spy is
            // sent only when no dialog is current any more.
            _play.Rig.Click(UiView.TopBar!.m_button);
            _play.Run(1);
            _play.Rig.Click(UiView.TopBar!.m_button);
            _play.WaitFor(DialogType.Invalid);
        }
        // The loop may also end because all tries failed. That shows here, when the numbers of the
        // soldiers are missing.
        _play.OpenNewestReport();
        Assert.All(troops.Where(kind => kind.Amount > 0), kind => Assert.True(_play.Sees($"{kind.Amount:N0}")));
    }

    [Fact]
    public void Spies_mark_goods_that_they_have_only_estimated()
    {
        // Only the goods have a tolerance above zero, so the mark can come from nothing but their
        // own tolerance.
        Tell(owner => SpyDrafts.ForSender(new()
        {
            wasSuccessful = true,
            defendingPlayer = owner,
            // the accuracy for goods has nothing to do with that for troops
            resources = new() { tolerance = 0.3f, item = [ReportDraft.Item(Shr.ResourceName.ResourceName_GOLD, 900)] },
            troops = new() { tolerance = 0, totalAmount = 70 },
        }));
        // The tolerance adds the mark but leaves the amount as it was reported.
        Assert.True(_play.Sees("~900"));
    }

    [Fact]
    public void Spies_mark_each_kind_of_troops_that_they_have_only_estimated()
    {
        // Two kinds with different amounts, so that a mark on one of them cannot pass for a mark
        // on both.
        Shr.TroopInfo spears = new() { troopId = Shr.TroopId.TroopId_TROOP_T1_DAMAGER, amount = 20 };
        Shr.TroopInfo riders = new() { troopId = Shr.TroopId.TroopId_TROOP_T1_DEFENDER, amount = 30 };
        Tell(_ => SpyDrafts.ForSender(new()
        {
            wasSuccessful = true,
            defendingPlayer = new() { id = 3, name = "Enemy" },
            troops = new() { tolerance = 0.2f, totalAmount = 50, troops = [spears, riders] },
            fortifications = new() { tolerance = 0.2f },
        }));
        // Both kinds carry the mark. The fortifications list nothing and so total 0, and a
        // tolerance of 0.2 reads as an accuracy of 80%.
        Assert.True(_play.Sees("~20") && _play.Sees("~30") && _play.Sees("Total: 0") && _play.Sees("80%"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_spies_who_were_not_caught_know_that_a_city_has_no_guardian(bool wasSuccessful)
    {
        // Neither report names a guardian. After a success this means that there is none, but
        // after a failure it is merely unknown, and the report must not claim it.
        Tell(owner => SpyDrafts.ForSender(new() { wasSuccessful = wasSuccessful, wasDetected = !wasSuccessful, defendingPlayer = owner }));
        Assert.Equal(wasSuccessful, _play.Sees("No guardian there"));
    }

    [Fact]
    public void A_side_has_lost_the_power_of_all_who_fought_on_it()
    {
        // The owner of a group of troops is an index into troopOwners: 0 is the player, 1 the
        // ally.
        Tell(owner => ReportDraft.Of(Shr.ReportSummary.ReportSummary_SUCCESS_ATTACKING_CITY_BY_DOMINANCE, new()
        {
            reportType = Shr.ReportType.ReportType_BATTLE_REPORT,
            battleReport = new()
            {
                troopOwners = [owner, new() { id = 3, name = "Ally" }],
                leadingAttacker = owner,
                attacker = _play.Server.Get<SideReports>().Of([Fallen(20, owner: 0), Fallen(30, owner: 1)], []),
            },
        }, place: null, owner));
        int power = UiView.Data.TroopDataProvider.GetPower(UiTroopId.TROOP_T1_DAMAGER);
        // The 20 fallen of the player and the 30 of the ally count together. The player's own
        // losses alone would give only 20 times the power.
        Assert.True(_play.Sees($"-{50 * power}"));

        static TroopFate Fallen(int killed, int owner) => new(Shr.TroopId.TroopId_TROOP_T1_DAMAGER, Initial: 100, Killed: killed, Owner: owner);
    }

    [Theory]
    [InlineData(Shr.ReportSummary.ReportSummary_SUCCESS_ATTACKING_CITY_BY_DOMINANCE, true)]
    [InlineData(Shr.ReportSummary.ReportSummary_FAILURE_DEFENDING_CITY_BY_DOMINANCE, false)]
    public void Only_who_has_plundered_together_reads_of_his_share(Shr.ReportSummary summary, bool hasShare)
    {
        // The two cases mirror each other. The first two in troopOwners attack and the third
        // defends, so the player is owner 0 when he plunders and owner 2 when he is plundered.
        Shr.PlayerInfo ally = new() { id = 3, name = "Ally" }, enemy = new() { id = 4, name = "Enemy" };
        Tell(owner => ReportDraft.Of(summary, new()
        {
            reportType = Shr.ReportType.ReportType_BATTLE_REPORT,
            battleReport = new()
            {
                troopOwners = hasShare ? [owner, ally, enemy] : [enemy, ally, owner],
                leadingAttacker = hasShare ? owner : enemy,
                leadingDefender = hasShare ? enemy : owner,
                attacker = _play.Server.Get<SideReports>().Of([Sent(owner: 0), Sent(owner: 1)], []),
                defender = _play.Server.Get<SideReports>().Of([Sent(owner: 2)], []),
                lootItem = [new() { category = "RESOURCE", type = "GOLD", amount = 100 }],
            },
        }, place: null, owner));
        Assert.True(_play.Sees(hasShare ? "Loot" : "Lost goods"));
        // Only the beginning is compared, because the percentage is not the matter of this test.
        Assert.Equal(hasShare, _play.Rig.VisibleTexts().Any(text => text.StartsWith("Your share", StringComparison.Ordinal)));

        static TroopFate Sent(int owner) => new(Shr.TroopId.TroopId_TROOP_T1_DAMAGER, Initial: 100, Owner: owner);
    }

    /// <summary>The player leads the rally with a guardian, who wears gear.</summary>
    [Fact]
    public void A_rally_divides_its_loot_as_its_report_tells()
    {
        const int loot = 1_000_000;
        // Set inside Let and read after it, once the loot has been divided.
        long got = 0;
        _play.Let(push =>
        {
            var (guardians, gear, drafts) = (_play.Server.Get<GuardianBook>(), _play.Server.Get<GearBook>(), _play.Server.Get<BattleDrafts>());
            // Both armies have 300 spears, so only the guardian with his level, evolution and gear
            // can raise the player's part above half.
            var leader = guardians.Add(_player, guardians.Kind("MONSTER_HEALER_TREE")!);
            (leader.Level, leader.Evolution) = (10, 1);
            gear.PutOn(gear.Make(_player, _play.Server.Get<StaticDataBook>().Data.guardianGearDefinitions[0]), leader.Id);
            long ally = _play.Server.Get<BotRoster>().All.First().Id;
            var fight = _play.Server.Get<Battlefield>().Fight([Army(_player, leader), Army(ally, null)], [new(Owner: 0, [], null, [], 0)], Tile(), push);
            // The loot of the fight is replaced by a round amount, so that the share can be worked
            // out whatever the fight brought.
            fight = fight with { Loot = [new() { category = "RESOURCE", type = "GOLD", amount = loot }] };
            var parts = _play.Server.Get<Spoils>().Divide(fight, [new(), new()], roundsUp: false);
            got = parts[0].Single().amount;
            // The report contains only the player's part, and still has to tell what share of the
            // whole it was.
            _play.Server.Get<ReportBook>().Add(_player, drafts.ForAttacker(fight with { Loot = parts[0] }), push);
        });
        _play.OpenNewestReport();
        // The player must get more than half, but not everything: from 500,001 to 999,999.
        Assert.InRange(got, loot / 2 + 1, loot - 1);
        // A part of 600,000 would have to read as 60%. Multiplying by 100.0 first keeps the
        // division from being done in integers.
        Assert.Contains($"Your share: {Math.Round(100.0 * got / loot)}%", _play.Rig.VisibleTexts());
    }

    [Fact]
    public void Nobody_has_defended_a_throne_without_guards()
    {
        _play.Let(push =>
        {
            // The defending side is one force with owner 0, no troops and no leader. It must not
            // appear among those who took part.
            var fight = _play.Server.Get<Battlefield>().Fight([Army(_player, null)], [new(Owner: 0, [], null, [], 0)], Tile(), push);
            _play.Server.Get<ReportBook>().Add(_player, _play.Server.Get<BattleDrafts>().ForAttacker(fight with { IsForThrone = true }), push);
        });
        _play.OpenNewestReport();
        _play.Click("Details");
        // The participants are counted only once the details are on screen.
        _play.Until(() => _play.Sees("Who took part"), "shown the details");
        Assert.Single(_play.Rig.FindAll<UiReportParticipant>(), participant => participant.SceneObject.ActiveInHierarchy);
    }

    /// <summary>The report does not tell where the others live.</summary>
    [Fact]
    public void Only_leaders_have_a_place_on_the_map()
    {
        _play.Let(push =>
        {
            long[] bots = [.. _play.Server.Get<BotRoster>().All.Take(2).Select(bot => (long)bot.Id)];
            // The player leads the attack with the first bot as his ally, and the second bot
            // defends alone.
            var fight = _play.Server.Get<Battlefield>().Fight([Army(_player, null), Army(bots[0], null)], [Army(bots[1], null)], Tile(), push);
            _play.Server.Get<ReportBook>().Add(_player, _play.Server.Get<BattleDrafts>().ForAttacker(fight), push);
        });
        _play.OpenNewestReport();
        _play.Click("Details");
        _play.Until(() => _play.Sees("Who took part"), "shown the details");
        var people = _play.Rig.FindAll<UiReportParticipant>().Where(participant => participant.SceneObject.ActiveInHierarchy);
        // The order is player, ally, defender: the two leaders have a button for their place, the
        // ally between them has none.
        Assert.Equal([true, false, true], people.Select(participant => participant.m_playerInfo.m_coordinatesButton.SceneObject.ActiveInHierarchy));
    }

    /// <summary>An ally has sent troops, some of which fall.</summary>
    [Fact]
    public void Whoever_has_defended_his_empty_city_with_a_guardian_took_part_but_lost_no_troops()
    {
        _play.Let(push =>
        {
            // The guardian is only handed to the fight and never entered in GuardianBook.
            var guardian = new GuardianRow { Owner = _player, Key = "MONSTER_HEALER_TREE", Level = 20 };
            long[] bots = [.. _play.Server.Get<BotRoster>().All.Take(2).Select(bot => (long)bot.Id)];
            var ally = new Force(bots[1], [(Shr.TroopId.TroopId_TROOP_T1_DAMAGER, 100)], null, [], 0);
            var attacker = new Force(bots[0], [(Shr.TroopId.TroopId_TROOP_T1_DAMAGER, 100)], null, [], 0);
            // The player comes first among the defenders and brings no troops, only the guardian.
            // The ally behind him brings the 100 soldiers that can fall.
            var fight = _play.Server.Get<Battlefield>().Fight([attacker], [new(_player, [], guardian, [], 0), ally], Tile(), push);
            _play.Server.Get<ReportBook>().Add(_player, _play.Server.Get<BattleDrafts>().ForDefender(fight), push);
        });
        _play.OpenNewestReport();
        _play.Click("Details");
        _play.Until(() => _play.Sees("Who took part"), "shown the details");
        var people = _play.Rig.FindAll<UiReportParticipant>().FindAll(participant => participant.SceneObject.ActiveInHierarchy);
        Assert.Equal(3, people.Count);
        // Exactly one of the three may lack the line for power, and it must be the player, who had
        // no troops to lose.
        Assert.Equal("Player1", Assert.Single(people, participant => !participant.m_playerInfo.m_powerLine.ActiveSelf).m_playerInfo.m_name.Value);
    }

    /// <summary>Opens a report that the server creates.</summary>
    void Tell(Func<Shr.PlayerInfo, Resp.Report> create)
    {
        // The player's info is read in the same step that files the report, so the draft describes
        // him as he is at that moment.
        _play.Let(push => _play.Server.Get<ReportBook>().Add(_player, create(_play.Server.Get<PlayerBook>().Info(_player)), push));
        _play.OpenNewestReport();
    }

    static Force Army(long owner, GuardianRow? leader) => new(owner, [(Shr.TroopId.TroopId_TROOP_T1_DAMAGER, 300)], leader, [], 0);

    int Spears() => UiView.Data.TroopDataProvider.GetAmountInCity(UiTroopId.TROOP_T1_DAMAGER);
    static double Stock(UiResourceType type) => UiView.Data.CityResourcesDataProvider.GetValue(type);

    /// <summary>
    /// Makes a ground with a known stock. It is not on the map until the caller adds it.
    /// </summary>
    MapThingRow Ground(int stock)
    {
        var ground = _play.Server.Get<Wildlife>().FarmingGround(Shr.ResourceName.ResourceName_FOOD, level: 1);
        ground.Amount = stock;
        return ground;
    }

    /// <summary>
    /// Picks a random free tile around the player's city, so two calls may give different ones. It
    /// throws if none is free. It reads the server's map and is therefore called from within Ask or
    /// Let.
    /// </summary>
    Tile Tile()
    {
        var map = _play.Server.Get<MapBook>();
        return map.RandomFreeTile(map.CityOf(_player)!.Value.Tile.Around(6))!.Value;
    }

    /// <summary>Sends an army to a new object near the city, and waits until it has returned.</summary>
    long March(Func<MapBook, MapThingRow> place, WmEntityType type)
    {
        // The object is placed on the server first, because the march needs its id as the target.
        long target = _play.Ask(_ => place(_play.Server.Get<MapBook>()).Id);
        var troops = new Dictionary<Shr.TroopId, int> { [Shr.TroopId.TroopId_TROOP_T1_DAMAGER] = SPEARS };
        bool isSent = false;
        // Only a march against a monster is paid for, with 5 stamina; any other names no resource
        // as its price.
        int stamina = type == WmEntityType.Monster ? 5 : 0;
        _play.Get<MarchOrders>().Send(
            march => march.SendArmy(target, troops, -1, type, shield: false, stamina,
                stamina > 0 ? UiResourceType.Stamina : UiResourceType.Invalid, UiMarchType.Invalid),
            done: () => isSent = true);
        // The departure must be awaited first. Until the army has left, the player has no march,
        // and the wait for its return would end at once.
        _play.Until(() => isSent, "told that the army has left");
        _play.RunUntil(() => UiView.Data.AffairMarchDataProvider.GetMarchAmountOfPlayer(_player) == 0, 4_000, "home");
        _play.Run(1);
        // Lets the caller look the object up afterwards, for example to see what is left of a
        // ground.
        return target;
    }
}
