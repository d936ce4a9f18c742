/*
 * Checks what the UI's data providers report about troops: prices, modifiers, tier lists,
 * restrictions, progress and the signals for finished work. The constructor loads static data into
 * a rig whose server time is 1000. Each test then fills the models through the helpers Have, Stock
 * and Own, or pushes a server message to ITroopService, and reads the result through Data. The
 * times in the messages are chosen around 1000, so a span from 900 to 1100 is still running.
 */
using Tarvenor.Client.Tests.Model;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.CityResources;
using Tarvenor.Model.DivinePowers;
using Tarvenor.Model.Modifiers;
using Tarvenor.Model.Troops;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Data.Troops;
using Tarvenor.Vocabulary;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Proto.Shared.BuildingType;
using static Tarvenor.Proto.Shared.ModifierTarget;
using static Tarvenor.Proto.Shared.ResourceName;
using static Tarvenor.Vocabulary.UiTroopId;
using static Tarvenor.Vocabulary.UiTroopRestriction;

namespace Tarvenor.Client.Tests.Ui.Data;

/// <summary>Uses the game server's definitions.</summary>
public sealed class TroopsTests : IDisposable
{
    readonly FeatureRig _rig = new(serverTime: 1000);

    public TroopsTests()
    {
        // The static data goes in first, because the next line hands this same StartupDataModel to
        // the divine powers.
        _rig.Get<StartupDataModel>().Initialize(StaticDataBuilder.Build(new(1)), "");
        _rig.Get<DivinePowersModel>().Initialize([], null, _rig.Get<StartupDataModel>(), null);
    }

    IUiLogicData Data => _rig.Get<IUiLogicData>();

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// The count must be exact from both sides: the stock covers it, and one troop more would cost
    /// too much of at least one resource. The same boost goes to tier 1 troops and to
    /// fortifications, while the other types keep their price.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(-0.07f)]
    [InlineData(0.12f)]
    [InlineData(-1)]
    public void As_many_troops_are_affordable_as_their_price_allows(float boost)
    {
        _rig.Get<ModifierDataModel>().Initialize([Modifier(ModifierTarget_TROOP_T1_TRAIN_COSTS, boost), Modifier(ModifierTarget_FORTIFICATION_COSTS, boost)]);
        // The fraction makes rounding matter, since a price of 4322 must not pass for affordable.
        Stock(ResourceName_FOOD, 4321.9);
        Stock(ResourceName_GOLD, 98765);
        Stock(ResourceName_BRICK, 777);
        List<STroopType> types = [];
        Data.TroopDataProvider.GetTroopTypes(types, 0, excludeFortifications: false);
        Assert.Equal(32, types.Count);
        foreach (var type in types.Select(each => each.m_type))
        {
            int count = Data.TroopDataProvider.GetAffordableCount(type);
            Assert.True(IsAffordable(type, count), $"{type}: {count} are too many");
            // A count of int.MaxValue skips the second check, because count + 1 would overflow to
            // a negative number.
            Assert.True(count == int.MaxValue || !IsAffordable(type, count + 1), $"{type}: {count} are too few");
        }

        bool IsAffordable(UiTroopId type, int count) => new[] { UiResourceType.Food, UiResourceType.Gold, UiResourceType.Brick }
            .All(resource => Data.TroopDataProvider.GetCost(type, resource, count) <= Data.CityResourcesDataProvider.GetValue(resource));
    }

    [Fact]
    public void Modifiers_of_the_tier_the_attribute_and_the_kind_multiply_with_those_of_all_troops()
    {
        var troops = Data.TroopDataProvider;
        float before = troops.GetFieldBattleDamage(TROOP_T2_DAMAGER), other = troops.GetFieldBattleDamage(TROOP_T2_DEFENDER);
        _rig.Get<ModifierDataModel>().Initialize(
        [
            Modifier(ModifierTarget_TROOP_T2_DAMAGER, 0.5f),
            Modifier(ModifierTarget_INFANTRY_DAMAGE, 0.1f),
            Modifier(ModifierTarget_TROOP_FIELD_DAMAGE, 0.1f),
        ]);
        // Modifiers for the kind and for all troops are added before they multiply with the one
        // for the type: 1.5 * (1 + 0.1 + 0.1) = 1.8 times the damage, not 1.5 * 1.1 * 1.1. The
        // defender gets only the 0.1 for all troops, so neither the infantry modifier nor the
        // other type's modifier may reach it.
        Assert.Equal(before * 1.5f * 1.2f, troops.GetFieldBattleDamage(TROOP_T2_DAMAGER), 1e-3);
        Assert.Equal(other * 1.1f, troops.GetFieldBattleDamage(TROOP_T2_DEFENDER), 1e-3);
    }

    [Fact]
    public void The_overview_begins_with_the_highest_tier()
    {
        // The ranged troops come before the damagers here, so the expected order within tier 1
        // can't simply be the order of input.
        Have(Troop(TROOP_T1_RANGED, 5), Troop(TROOP_T1_DAMAGER, 30), Troop(UNDEAD_T4, 1), Troop(FORTIFICATION_T1_DAMAGER, 9));
        List<List<TroopInfoStruct>> lines = [];
        Data.TroopDataProvider.GetAllTroopsInCitySortedByTypeStateAndTier(lines, fortifications: false);
        // Tiers without troops keep their place as empty lists, so the index of a list still tells
        // its tier, counted down from 4. The nine fortifications are left out.
        Assert.Equal(["UNDEAD_T4 1", "", "", "TROOP_T1_DAMAGER 30, TROOP_T1_RANGED 5"],
            lines.Select(tier => string.Join(", ", tier.Select(line => $"{line.m_troopType.m_type} {line.m_amount}"))));
        Data.TroopDataProvider.GetRatiosForRockPaperScissors(out float infantry, out int infantryCount, out _, out _, out _, out int ranged);
        // The 30 damagers and the single undead count as infantry, which makes 31 of 36 troops.
        // The fortifications don't enter the total either.
        Assert.Equal((31, 5, 31 / 36f), (infantryCount, ranged, infantry));
    }

    /// <summary>The barracks have a capacity of 100, of which 40 are used.</summary>
    [Theory]
    [InlineData(TROOP_T1_DAMAGER, 60, false, None)]
    [InlineData(TROOP_T1_DAMAGER, 61, false, TrainingCapacityExceeded)]
    [InlineData(TROOP_T1_DAMAGER, 61, true, None)]
    [InlineData(TROOP_T1_SIEGE, 60, false, NotEnoughResources, 1)]
    [InlineData(TROOP_T2_DAMAGER, 60, true, DivinePowerNotYetActivated)]
    [InlineData(TROOP_T1_DAMAGER, 1, false, TooManyTasksActive, 9999, true)]
    [InlineData(TROOP_T1_DAMAGER, 1, true, None, 9999, true)]
    [InlineData(FORTIFICATION_T1_DAMAGER, 1, true, TrainingCapacityExceeded)]
    [InlineData(INVALID, 1, true, CannotBeProduced)]
    public void Orders_tell_what_is_in_their_way(UiTroopId type, int amount, bool premium, UiTroopRestriction expected, int food = 9999, bool isBusy = false)
    {
        // With 40 of 100 used, an order for 60 just fits and one for 61 is too large. A premium
        // order gets past this limit and past a running training, but not past a missing divine
        // power or a type that can't be produced.
        Stock(ResourceName_CURRENT_TRAIN, 40, 100);
        Stock(ResourceName_FOOD, food);
        Stock(ResourceName_GOLD, 9999);
        Own((BuildingType_PALACE, 20));
        // At server time 1000 this training is half done, so it still blocks an order that isn't
        // premium.
        if (isBusy) Have(Troop(TROOP_T1_RANGED, 0, training: new() { value = 40, startedAt = 900, doneAt = 1100 }));
        Assert.Equal(expected, Data.TroopRestrictionProvider.GetTroopRestriction(type, amount, premium));
    }

    [Fact]
    public void Buildings_of_troops_idle_until_the_player_starts_something()
    {
        // Own numbers the slots from 1, so the barracks stand in slot 2 and the hospital in slot
        // 3, which are the slots that States asks for.
        Own((BuildingType_PALACE, 20), (BuildingType_BARRACKS, 3), (BuildingType_HOSPITAL, 3));
        Have(Troop(TROOP_T1_RANGED, 0, wounded: 5));
        Assert.Equal((true, false, true, false), States());

        Have(Troop(TROOP_T1_RANGED, 0, training: new() { value = 40, startedAt = 900, doneAt = 1300 },
            healing: new() { value = 5, startedAt = 500, doneAt = 1500 }));
        Assert.Equal((false, true, false, true), States());
        // Training has run 100 of 400 seconds, which gives 0.25 with 300 left. Healing has run 500
        // of 1000, which gives 0.5 with 500 left.
        Assert.Equal((0.25f, 300f, 0.5f, 500L),
            (Data.TroopProgressProvider.GetProgress(TROOP_T1_RANGED), Data.TroopProgressProvider.GetRemainingSeconds(TROOP_T1_RANGED),
            Data.TroopHospitalProvider.GetHealingProgress(), Data.TroopHospitalProvider.GetRemainingHealingTime()));

        (bool, bool, bool, bool) States() =>
            (Data.BuildingDataProvider.IsIdling(2), Data.BuildingDataProvider.IsProductive(2),
                Data.BuildingDataProvider.IsIdling(3), Data.BuildingDataProvider.IsProductive(3));
    }

    [Fact]
    public void Troops_from_the_server_stand_in_the_city_at_once()
    {
        _rig.Push<ITroopService>(Troop(TROOP_T1_RANGED, 5));
        // These 700 have the same type but belong to a march. They must neither replace the five
        // in the city nor be added to them.
        _rig.Push<ITroopService>(new Resp.Troop { troopId = Shr.TroopId.TroopId_TROOP_T1_RANGED, amount = 700, marchId = 7 });
        Assert.Equal(5, Data.TroopDataProvider.GetTotalTroopAmountInCity());
    }

    [Fact]
    public void Only_the_end_of_a_training_or_of_the_whole_healing_is_announced()
    {
        List<string> heard = [];
        _rig.Get<TroopProductionFinishedSignal>().AddListener((type, amount) => heard.Add($"{type} {amount}"));
        _rig.Get<TroopHealFinishedSignal>().AddListener(() => heard.Add("healed"));
        // This is the state that the later messages are compared with. Two types are healing at
        // once, so that the end of the first can be told from the end of the whole healing.
        Have(Troop(TROOP_T1_RANGED, 100, training: Work(50)), Troop(FORTIFICATION_T1_DAMAGER, 3, training: Work(9)),
            Troop(TROOP_T1_SIEGE, 0, healing: Work(4)), Troop(TROOP_T2_SIEGE, 0, healing: Work(6)));

        // The training is gone but the amount is still 3, so nothing was finished.
        _rig.Push<ITroopService>(Troop(FORTIFICATION_T1_DAMAGER, 3));                      // cancelled
        _rig.Push<ITroopService>(Troop(TROOP_T1_RANGED, 110, training: Work(50)));         // bought in addition to the running order
        // The other siege troops are still healing, so this is not yet the end.
        _rig.Push<ITroopService>(Troop(TROOP_T1_SIEGE, 4));
        Assert.Empty(heard);
        _rig.Push<ITroopService>(Troop(TROOP_T2_SIEGE, 6));
        // The amount rises from 110 to 160 as the training disappears, and the difference of 50 is
        // what gets announced.
        _rig.Push<ITroopService>(Troop(TROOP_T1_RANGED, 160));
        Assert.Equal(["healed", "TROOP_T1_RANGED 50"], heard);

        static Resp.DelayedValueChange Work(int amount) => new() { value = amount, startedAt = 900, doneAt = 1100 };
    }

    /// <summary>
    /// Builds a server message. The healing amount is taken from the healing order itself, so the
    /// two can't disagree, and it is 0 without one.
    /// </summary>
    static Resp.Troop Troop(UiTroopId type, int amount, int wounded = 0, Resp.DelayedValueChange? training = null, Resp.DelayedValueChange? healing = null) =>
        new()
        {
            troopId = UiEnumHelper.Convert(type),
            amount = amount,
            inHospitalAmount = wounded,
            produce = training,
            heal = healing,
            healingAmount = (int)(healing?.value ?? 0),
        };

    /// <summary>
    /// Counts up across all tests of the class, so that no two modifiers share an id.
    /// </summary>
    static int s_lastId;
    static Shr.Modifier Modifier(Shr.ModifierTarget target, float factor) =>
        new() { id = ++s_lastId, appliesTo = target, source = Shr.ModifierSource.ModifierSource_DIVINE_POWER, value = new() { factor = factor } };

    void Have(params Resp.Troop[] troops) => _rig.Get<TroopDataModel>().Initialize([.. troops]);
    /// <summary>
    /// The high default maximum keeps a stock below its limit unless a test sets one, as the
    /// training capacity does.
    /// </summary>
    void Stock(Shr.ResourceName name, double amount, double maximum = 1e9) =>
        _rig.Get<CityResourcesModel>().SetValue(new() { resourceName = name.ToString(), amount = amount, maxAmount = maximum });

    /// <summary>Places the buildings in the slots 1, 2, …</summary>
    void Own(params (Shr.BuildingType Type, int Level)[] buildings) => _rig.Get<BuildingsModel>()
        .Initialize([.. buildings.Select((building, i) => new Resp.Building
    {
        buildingId = i + 1, slotId = i + 1, buildingType = building.Type, level = building.Level,
        cityBuildingState = Shr.CityBuildingState.CityBuildingState_IDLE,
    })]);
}
