/*
 * Compares the numbers the client calculates for a city with those the server's rules give for the
 * same state. Each test prepares that state through the play rig, collects client values as a list
 * of labelled amounts, builds a second list inside a call to the server, and passes both to
 * AssertSame. The lists are paired by position, so both halves of a test must run the same loops
 * in the same order and spell their labels alike. The player's id has to be set before anything is
 * asked of the server, which Prepare does for two tests and City_defence does itself.
 */
using Tarvenor.Model.Guardians;
using Tarvenor.Rules;
using Tarvenor.Rules.Battles;
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Gear;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.Services.Rallies;
using Tarvenor.Server.Services.Research;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Server.Services.Spies;
using Tarvenor.Server.Services.Trades;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Parades;
using Tarvenor.Vocabulary;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Proto.Shared.ModifierSource;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Play.Tests;

/// <summary>Tests that the displayed values of a large city and its armies equal the server's, with unusual bonuses from
/// several sources for each value.</summary>
public sealed class ShownValueTests : IDisposable
{
    /// <summary>
    /// Stock written to the player's resource rows before research starts, so that one power after
    /// another can be paid for.
    /// </summary>
    const double PLENTY = 1e12;
    /// <summary>In battles the server rounds only totals, which do not show in so many troops.</summary>
    const int ARMY = 1000, HORDE = 1_000_000;

    /// <summary>
    /// Prepare adds one bonus per target for each of these, so a calculation that drops one of them
    /// shifts the displayed value wherever its drawn bonus is not zero.
    /// </summary>
    static readonly Shr.ModifierSource[] s_sources =
    [
        ModifierSource_ITEM_BOOST, ModifierSource_VIP, ModifierSource_SACRIFICED_GUARDIAN, ModifierSource_CITY_GUARDIAN, ModifierSource_ALLIANCE,
        ModifierSource_PLAYER_TITLE,
    ];

    /// <summary>
    /// xUnit creates a new instance of the class for each test, so no test sees the city another
    /// one has changed.
    /// </summary>
    readonly PlayRig _play = new();
    /// <summary>
    /// Zero until the city has been reached; read it only after that.
    /// </summary>
    long _player;

    public void Dispose() => _play.Dispose();

    /// <summary>
    /// Read afresh at each use, so that nothing here holds on to an object from before the reload
    /// in Prepare.
    /// </summary>
    static IUiLogicData Data => UiView.Data;

    /// <summary>
    /// Of is the label that must be equal on both sides, and that names the value in a failure.
    /// </summary>
    readonly record struct Value(string Of, double Amount);

    [Fact]
    public void Armies_and_spies()
    {
        // Kinds without a march speed are left out, because the travel time below is derived from
        // the speed.
        var troops = _play.Server.Get<StaticDataBook>().Data.troopData.Where(troop => troop.marchSpeed > 0).ToArray();
        // The first entry is the case of an army without a guardian, so Prepare receives only the
        // ids after it.
        string[] leaders = ["", .. GuardianTable.All.Take(4).Select(kind => kind.Id)];
        Prepare(leaders[1..]);
        // One bot per palace level is enough, since the client works out the spy cost from the
        // level and the kind of target, not from the bot.
        var bots = _play.Ask(world => _play.Server.Get<BotRoster>().All.DistinctBy(bot => bot.PalaceLevel).ToArray());

        // Set up by hand with the live providers, and only after Prepare, so that it works on the
        // reloaded data.
        var calculator = new MarchStatCalculator();
        calculator.Initialize(Data.TroopDataProvider, Data.GuardianDataProvider, Data.MarchDataProvider);
        var shown = new List<Value>();
        foreach (string leader in leaders)
        {
            var guardian = Data.GuardianDataProvider.GetGuardianValuesByOwnId(leader);
            shown.Add(new($"size {leader}", calculator.GetMaxMarchSize(guardian)));
            foreach (var troop in troops)
            {
                var id = UiEnumHelper.Convert(troop.id);
                float speed = calculator.GetSingleTroopStatValue(UiTroopStat.MarchSpeed, id, guardian);
                shown.Add(new($"speed {leader} {troop.id}", speed));
                shown.Add(new($"seconds {leader} {troop.id}", Data.MarchDataProvider.GetMarchDurationSecs(speed, 37.5f)));
                // The client gives strength per troop and the guardian's share separately, while a
                // battle gives one total. With 12.5 per troop and 300 from the guardian the horde
                // comes to 12.5 * 1,000,000 + 300 = 12,500,300.
                foreach (var stat in new[] { UiTroopStat.BattleDamage, UiTroopStat.SiegeDamage, UiTroopStat.Defense })
                    shown.Add(new($"{stat} {leader} {troop.id}",
                        calculator.GetSingleTroopStatValue(stat, id, guardian) * HORDE + calculator.GetGuardianStatValue(stat, leader)));
                // Rounded once for the whole army, not per troop: 2.3457 each makes 2345 for 1000
                // troops, where rounding first would make 2000.
                foreach (var target in new[] { WmEntityType.FarmingGround, WmEntityType.AllianceBuilding })
                    shown.Add(new($"load {leader} {troop.id} {target}", GameRound.Down(calculator.GetSingleTroopLoot(id, guardian, target) * ARMY)));
            }
        }
        foreach (var bot in bots)
            foreach (var target in new[] { WmEntityType.City, WmEntityType.AllianceBuilding })
            {
                Data.MarchDataProvider.GetSpyCost(bot.PalaceLevel, target, out int cost, out _);
                shown.Add(new($"spies {target} {bot.PalaceLevel}", cost));
            }

        // The server's half repeats the order above: size, then for each troop speed, seconds,
        // three strengths and two loads, and the spies last.
        AssertSame(shown, _play.Ask(_ =>
        {
            var (rules, guardians, spies) = (_play.Server.Get<ArmyRules>(), _play.Server.Get<GuardianBook>(), _play.Server.Get<SpySkills>());
            var charged = new List<Value>();
            foreach (string id in leaders)
            {
                // The row can be null, which the calls below take as an army without a guardian;
                // Capacity then gets the guardian id 0.
                var leader = guardians.Get(_player, id);
                charged.Add(new($"size {id}", rules.LargestSize(_player, leader)));
                foreach (var troop in troops)
                {
                    float speed = rules.Speed(_player, leader, [troop.id]);
                    charged.Add(new($"speed {id} {troop.id}", speed));
                    // The same distance as the client's 37.5f, a number that float and double both
                    // hold exactly, so the distance itself adds no difference.
                    charged.Add(new($"seconds {id} {troop.id}", rules.TravelSeconds(37.5, speed)));
                    // Fight yields battle damage, siege damage and defence, in the order of the
                    // client's array of stats.
                    charged.AddRange(Fight(leader, troop));
                    // The server has its own enum for targets, and whatever is not an alliance
                    // building becomes a farming ground here. A further target in both loops needs
                    // its own case in this mapping.
                    foreach (var target in new[] { WmEntityType.FarmingGround, WmEntityType.AllianceBuilding })
                        charged.Add(new($"load {id} {troop.id} {target}", rules.Capacity(new()
                        {
                            Owner = _player,
                            Guardian = leader?.Id ?? 0,
                            Troops = [new() { Id = troop.id, Ready = ARMY }],
                            TargetType = target == WmEntityType.AllianceBuilding
                                ? Shr.TargetType.TargetType_ALLIANCE_BUILDING : Shr.TargetType.TargetType_FARMINGGROUND,
                        })));
                }
            }
            foreach (var bot in bots)
            {
                // These labels spell out the names of the two WmEntityType members that the
                // client's half prints, city first. The cost for a city is asked by the bot's id,
                // the one for a building by the level alone.
                charged.Add(new($"spies City {bot.PalaceLevel}", spies.Cost(_player, bot.Id).amount));
                charged.Add(new($"spies AllianceBuilding {bot.PalaceLevel}", spies.CostAtBuilding(_player, bot.PalaceLevel).amount));
            }
            return charged;
        }));
    }

    /// <summary>
    /// Covers what the city holds, trades, produces, researches and forges. The server's costs and
    /// durations are read from work that is really started and then cancelled, not from a formula
    /// repeated in the test.
    /// </summary>
    [Fact]
    public void City_research_and_forge()
    {
        Prepare([]);
        var definitions = _play.Server.Get<StaticDataBook>().Data;
        // Flattens the three trees into one array that both halves walk, which keeps their order
        // equal.
        var powers = new[] { definitions.templeOfWarTree, definitions.templeOfProtectionTree, definitions.templeOfWealthTree }
            .SelectMany(tree => tree!.entries).SelectMany(entry => entry.divinePowerList).ToArray();
        Shr.ResourceName[] goods = [ResourceName_GOLD, ResourceName_BRICK, ResourceName_FOOD];
        // Tries the slot numbers 0 to 99 and keeps those with a building, over which output and
        // storage are summed. The range has to cover the slot numbers in use.
        var slots = Enumerable.Range(0, 100).Where(slot => Data.BuildingDataProvider.GetType(slot) != UiBuildingType.Invalid).ToArray();

        // The client offers the trade fee for the city as it stands and for a given marketplace
        // level. Both must equal the server's one fee, which they can only because Prepare raises
        // the city to its highest level.
        var shown = new List<Value>
        {
            new("beds", Data.BuildingDataProvider.GetTotalHospitalCapacity()),
            new("supporters", Data.RallyInfoDataProvider.GetMaxParticipantSlotCount()),
            new("trade load", Data.BuildingDataProvider.GetMaximumTradeAmount()),
            new("trade fee", Data.BuildingDataProvider.GetTradeFeePercent()),
            new("trade fee by level", Data.BuildingDataProvider.GetTradeFeePercent(Data.BuildingDataProvider.GetMaxLevel(UiBuildingType.Marketplace))),
        };
        foreach (var good in goods)
        {
            var type = UiEnumHelper.Convert(good);
            // The client knows the output of one building, the server that of the whole city,
            // hence the sum over the slots.
            shown.Add(new($"output {good}", slots.Sum(slot => Data.BuildingDataProvider.GetProductionPerHour(Data.BuildingDataProvider.GetType(slot),
                Data.BuildingDataProvider.GetLevel(slot), type, ModificationMode.ApplyModifiers))));
            shown.Add(new($"room {good}", slots.Sum(slot => Data.BuildingDataProvider.GetStorageCapacity(Data.BuildingDataProvider.GetType(slot),
                Data.BuildingDataProvider.GetLevel(slot), type, ModificationMode.ApplyModifiers))));
            shown.Add(new($"safe {good}", Data.BuildingDataProvider.GetProtectedStorageAmount(type)));
        }
        foreach (var power in powers)
            for (int level = 0; level < power.levels.Count; level++)
            {
                // Adds up the amounts of one level whatever resource they are in, as the sum over
                // Paid does on the server: 300 of one and 200 of another count as 500.
                int cost = Enumerable.Range(0, power.levels[level].cost.Count).Sum(i => Data.DivinePowersDataProvider.GetCost(out _, power.id, level, i));
                shown.Add(new($"cost {power.id} {level}", cost));
                shown.Add(new($"seconds {power.id} {level}", Data.DivinePowersDataProvider.GetDuration(power.id, level)));
            }
        // The provider must list the plans in the order of the server's definitions, or the labels
        // no longer match.
        foreach (var plan in Data.GuardianGearDataProvider.GetGuardianGearDefinitions())
            shown.Add(new($"craft {plan.Id}", Data.GuardianGearDataProvider.GetCraftingTime(plan)));

        AssertSame(shown, _play.Ask(world =>
        {
            var (economy, research, forge) = (_play.Server.Get<Economy>(), _play.Server.Get<ResearchWork>(), _play.Server.Get<Forge>());
            var (resources, trades) = (_play.Server.Get<ResourceBook>(), _play.Server.Get<TradeService>());
            // Has to come before the research below, which is paid from these rows.
            foreach (var row in world.Table<ResourceRow>().Of(_player)) world.Table<ResourceRow>().Edit(row).Amount = PLENTY;
            var charged = new List<Value>
            {
                new("beds", economy.Space(_player, ResourceName_CURRENT_HEAL)),
                new("supporters", _play.Server.Get<RallyRules>().MostSupporters(_player)),
                new("trade load", trades.Load(_player)),
                new("trade fee", trades.Fee(_player)),
                new("trade fee by level", trades.Fee(_player)),
            };
            foreach (var good in goods)
            {
                // The server counts per second and the client per hour: 0.5 a second is 1800 an
                // hour.
                charged.Add(new($"output {good}", economy.AddPerSecond(_player, good) * 3600));
                // The server's space includes a fixed amount that belongs to no building, so it is
                // taken off before comparing with the sum over the slots.
                charged.Add(new($"room {good}", economy.Space(_player, good) - Economy.FLOOR_SPACE));
                charged.Add(new($"safe {good}", economy.Safe(_player, good)));
            }
            foreach (var power in powers)
                for (int level = 0; level < power.levels.Count; level++)
                {
                    // Cost and duration are read from the row before it is cancelled, and it is
                    // cancelled before the next level starts, so that only one research runs at a
                    // time.
                    var row = research.Start(_player, power.id, power.levels[level]);
                    charged.Add(new($"cost {power.id} {level}", row.Paid.Values.Sum()));
                    charged.Add(new($"seconds {power.id} {level}", row.DoneAt - row.StartedAt));
                    research.Cancel(row);
                }
            foreach (var plan in definitions.guardianGearDefinitions)
            {
                // Puts the costs of this one plan in stock, so that it can be started whatever the
                // plans before it have used.
                foreach (var cost in plan.craftingCosts) resources.Add(_player, cost.resourceName, cost.amount);
                forge.Start(_player, plan);
                // The task before has been cancelled, so the first entry is the one just started.
                var task = forge.Progress(_player).craftingProgressItem[0];
                charged.Add(new($"craft {plan.gearId}", task.craftingFinishedAt - task.craftingStartedAt));
                forge.Cancel(_player, task.uniqueId);
            }
            return charged;
        }));
    }

    /// <summary>The parade ground shows what the city brings into a battle.</summary>
    [Fact]
    public void City_defence()
    {
        const string dragon = "MONSTER_ELEMENTAL_FIRE_DRAGON";
        _play.PlayUntilCity();
        _player = _play.PlayerId;
        _play.Command("city/max_city");
        _play.Command("guardians/give", ("guardianId", dragon), ("level", 17), ("evolution", 5));
        // Field troops and a fortification together, so that both halves of the garrison in Defend
        // have somebody to fight.
        _play.Command("troops/set", new Req.TroopDataList
        {
            troops =
            [
                .. new[] { Shr.TroopId.TroopId_TROOP_T2_DEFENDER, Shr.TroopId.TroopId_UNDEAD_T3, Shr.TroopId.TroopId_FORTIFICATION_T2_DAMAGER }
                    .Select(id => new Req.TroopData { troopId = id, amount = ARMY }),
            ],
        });
        // The unique id comes from the client's data, so the guardian must have been given first.
        // The second of play after it lets the order take effect before either side is read.
        _play.Get<GuardianOrders>().SetAsCityGuardian(Data.GuardianDataProvider.GetUniqueIdOwn(dragon));
        _play.Run(1);
        // No screen is opened here, so the view model is told directly to calculate.
        var parade = _play.Get<UiParadeGroundViewModel>();
        parade.RecalculateStats();
        List<Value> shown =
        [
            new("field damage", parade.GetTotalMainPhaseDamage(false)), new("field defence", parade.GetTotalMainPhaseDefense(false)),
            new("siege damage", parade.GetTotalSiegePhaseDamage(false)), new("siege defence", parade.GetTotalSiegePhaseDefense(false)),
            new("elemental damage", parade.GetTotalMainPhaseElementalDamage(false)),
        ];

        AssertSame(shown, _play.Ask(_ =>
        {
            var garrison = _play.Server.Get<Garrisons>().BookOf(_player).Of(_player);
            // The siege phase is fought by the fortifications alone and the field phase by the
            // other troops alone, so each needs a battle of its own.
            var (siege, field) = (Defend(garrison, fortifications: true), Defend(garrison, fortifications: false));
            return new List<Value>
            {
                Of("field damage", field.Damage, Shr.DamageType.DamageType_FIELD), Of("field defence", field.Protection, Shr.DamageType.DamageType_FIELD),
                Of("siege damage", siege.Damage, Shr.DamageType.DamageType_SIEGE), Of("siege defence", siege.Protection, Shr.DamageType.DamageType_SIEGE),
                Of("elemental damage", field.Damage, Shr.DamageType.DamageType_FIRE),
            };
        }));

        // A type of damage that does not occur has no entry in the list and counts as 0.
        static Value Of(string name, List<Shr.BattleDamage> values, Shr.DamageType type) => new(name, values.Find(value => value.type == type)?.value ?? 0);
    }

    /// <summary>Lets some siege engines, over which nobody has an advantage, attack the walls or the troops behind them.</summary>
    SideOutcome Defend(Force garrison, bool fortifications)
    {
        var definitions = _play.Server.Get<StaticDataBook>();
        // Keeps one half of the garrison; the guardian and the modifiers below go into both
        // halves.
        var troops = garrison.Troops.Select(troops => (Kind: definitions.Troop(troops.Id), troops.Amount))
            .Where(troops => TroopWork.IsFortification(troops.Kind) == fortifications);
        // Needs a garrison with a guardian, which City_defence has set. The guardian's own bonuses
        // are joined to those of the garrison.
        var city = new BattleArmy
        {
            Troops = [.. troops],
            Guardians = [(definitions.Data.guardian.Single(kind => kind.guardianId == garrison.Guardian!.Key), garrison.Guardian!.Level)],
            Modifiers = [.. garrison.Modifiers, .. _play.Server.Get<BattleBonuses>().Of(garrison.Guardian)],
        };
        // One attacker is enough, since only the defender's outcome is read. The fixed seed makes
        // the battle repeatable.
        return Battle.Resolve([new() { Troops = [(definitions.Troop(Shr.TroopId.TroopId_TROOP_T1_SIEGE), 1)] }], [city], seed: 1).Defender;
    }

    /// <summary>Returns what many troops of one kind do in a battle against siege engines, over which nobody has an advantage, and against a tower.</summary>
    IEnumerable<Value> Fight(GuardianRow? leader, Resp.TroopData troop)
    {
        // As an iterator this runs only while AddRange walks through it, which is still inside the
        // call to the server.
        var (bonuses, definitions) = (_play.Server.Get<BattleBonuses>(), _play.Server.Get<StaticDataBook>());
        var army = new BattleArmy
        {
            Troops = [(troop, HORDE)],
            Guardians = leader == null ? [] : [(definitions.Data.guardian.Single(kind => kind.guardianId == leader.Key), leader.Level)],
            Modifiers = leader == null ? bonuses.Of(_player) : [.. bonuses.Of(_player), .. bonuses.Of(leader)],
        };
        // One battle gives both damage and protection in the field; damage to fortifications needs
        // a second one against the tower.
        var field = Against(Shr.TroopId.TroopId_TROOP_T1_SIEGE);
        yield return Of(UiTroopStat.BattleDamage, field.Damage);
        yield return Of(UiTroopStat.SiegeDamage, Against(Shr.TroopId.TroopId_FORTIFICATION_T1_DAMAGER).Damage);
        yield return Of(UiTroopStat.Defense, field.Protection);

        SideOutcome Against(Shr.TroopId enemy) => Battle.Resolve([army], [new() { Troops = [(definitions.Troop(enemy), 1)] }], seed: 1).Attacker;
        // Reads only the first entry of the list. The label must be spelled like the client's,
        // with the guardian's key in the place of the leader.
        Value Of(UiTroopStat stat, IReadOnlyList<Shr.BattleDamage> values) => new($"{stat} {leader?.Key} {troop.id}", values[0].value);
    }

    /// <summary>Creates a city with all buildings, guardians with complete gear, and bonuses for all targets.</summary>
    void Prepare(string[] guardians)
    {
        // The order matters: the city must exist before the player's id is read, and the guardians
        // must have been given before gear is put on them.
        _play.PlayUntilCity();
        _player = _play.PlayerId;
        _play.Command("city/max_city");
        foreach (string guardian in guardians) _play.Command("guardians/give", ("guardianId", guardian), ("level", 17), ("evolution", 2));
        _play.Change(world =>
        {
            // The fixed seed gives the same bonuses in each run. They are drawn in loop order, so
            // a new target or source changes the values drawn after it.
            var (dice, gear) = (new Random(7), _play.Server.Get<GearBook>());
            foreach (string guardian in guardians)
                foreach (var plan in _play.Server.Get<StaticDataBook>().Data.guardianGearDefinitions.DistinctBy(plan => plan.gearSlot))
                    gear.PutOn(gear.Make(_player, plan), _play.Server.Get<GuardianBook>().Get(_player, guardian)!.Id);
            // Factors run from -0.1 to 0.299, as the upper bound of Next is exclusive, and
            // summands are 0, 0.5 or 1. Penalties are thus tested along with bonuses. The bonuses
            // last a day, longer than the test plays.
            foreach (var target in Enum.GetValues<Shr.ModifierTarget>())
                foreach (var source in s_sources)
                    world.Table<ModifierRow>().Add(_player, $"{target}/{source}", new()
                    {
                        Id = world.NextId(),
                        Source = source,
                        Target = target,
                        Factor = dice.Next(-100, 300) / 1000f,
                        Summand = dice.Next(0, 3) / 2f,
                        ExpiresAt = world.Now + 86_400,
                    });
        });
        // The rows were written directly on the server, so the client has to load the city again
        // to know them.
        _play.Reload();
    }

    /// <summary>
    /// Labels are compared first, because Zip would silently stop at the end of the shorter list.
    /// The tolerance is relative: 200,000 may be off by 2, while a server value of 0 must be met
    /// exactly. All differences are joined into one text, so a failure lists them together.
    /// </summary>
    static void AssertSame(List<Value> shown, List<Value> charged)
    {
        Assert.Equal(shown.Select(value => value.Of), charged.Select(value => value.Of));
        Assert.Equal("", string.Join('\n', shown.Zip(charged)
            .Where(pair => Math.Abs(pair.First.Amount - pair.Second.Amount) > 1e-5 * Math.Abs(pair.Second.Amount))
            .Select(pair => $"{pair.First.Of}: shown {pair.First.Amount}, is {pair.Second.Amount}")));
    }
}
