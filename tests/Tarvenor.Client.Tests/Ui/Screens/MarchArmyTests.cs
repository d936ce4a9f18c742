/*
 * Covers how an army is put together for attacks, gathering, hunting and rallies, and which
 * actions an alliance building allows. Each test fills the models of a feature rig through Have,
 * SetLimit or direct initialization, and then lets SetUp select the target and create the view
 * model. The army's events go into a shared log, and Troops turns its content into text for
 * comparison. Stock and limit may change after SetUp, and the army then has to be reduced by
 * explicit calls.
 */
using Tarvenor.Client.Tests.Model;
using Tarvenor.Core;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Guardians;
using Tarvenor.Model.Marches;
using Tarvenor.Model.Players;
using Tarvenor.Model.Troops;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Screens.MarchSetups.Armies;
using Tarvenor.Vocabulary;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;
using static Tarvenor.Model.AllianceBuildings.AllianceBuildingAction;
using static Tarvenor.Ui.Screens.MarchSetups.Armies.UiMarchSetupViewModel;
using static Tarvenor.Vocabulary.UiTroopId;

namespace Tarvenor.Client.Tests.Ui.Screens;

/// <summary>Tests the army in the march setup with the game server's definitions.</summary>
public sealed class MarchArmyTests : IDisposable
{
    const string DEMON = "MONSTER_UNDERWORLD_DARK_DEMON";

    static readonly IntVector2 s_target = new(30, 40);

    readonly FeatureRig _rig = new(serverTime: 1000);
    /// <summary>
    /// Kept as a field because SetLimit changes the march size in it and loads it again.
    /// </summary>
    readonly Resp.StaticStartupData _definitions = StaticDataBuilder.Build(new(1));
    /// <summary>
    /// Records the events of armies from SetUp in the order in which they are raised.
    /// </summary>
    readonly List<string> _log = [];

    /// <summary>
    /// The player's id 7 is the one that owns guardians and marches in the tests below. SetLimit
    /// also loads the definitions into the startup model, so it is needed even where the limit does
    /// not matter.
    /// </summary>
    public MarchArmyTests()
    {
        _rig.Get<PlayerModel>().Initialize(new() { id = 7 }, vipLevelUp: false);
        _rig.Get<WmMonsterDataModel>().InitializeStaticData(_definitions);
        SetLimit(100);
    }

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void A_march_takes_no_more_than_its_limit_and_what_the_city_has()
    {
        Have((TROOP_T1_DAMAGER, 100), (TROOP_T1_RANGED, 1));
        SetLimit(50);
        var army = SetUp<UiMarchSetupViewModelAttack>();
        // An army without troops has no slowest member, so its speed is −1 and its duration 0.
        Assert.Equal((-1, 0, InvalidArmySetupReason.NoTroopsSet),
            (army.GetArmyMinSpeed(), army.GetMarchDurationSec(), army.IsArmySetupValidForMarch(out _)));

        Assert.Equal(40, army.SetCurrentTroopAmount(TROOP_T1_DAMAGER, 40));
        // The request is cut to the limit instead of being refused, and the result is the amount
        // actually set.
        Assert.Equal(50, army.SetCurrentTroopAmount(TROOP_T1_DAMAGER, 80));
        Assert.Equal(50, army.SetCurrentTroopAmount(TROOP_T1_DAMAGER, 50));
        Assert.False(army.AddOneTroop(TROOP_T1_DAMAGER));
        Assert.True(army.RemoveOneTroop(TROOP_T1_DAMAGER));
        Assert.True(army.AddOneTroop(TROOP_T1_RANGED));
        Assert.False(army.AddOneTroop(TROOP_T1_RANGED));
        // The request for 80 and the troop added to a full army are reported as "full". The second
        // ranged troop is refused silently, because the city has only one: a lack of troops is not
        // a question of the limit.
        Assert.Equal(["changed", "changed", "full", "full", "changed", "changed"], _log);
    }

    [Fact]
    public void An_army_above_a_fallen_limit_can_only_shrink()
    {
        Have((TROOP_T1_DAMAGER, 50), (TROOP_T1_RANGED, 50));
        var army = SetUp<UiMarchSetupViewModelAttack>((TROOP_T1_DAMAGER, 50), (TROOP_T1_RANGED, 10));
        SetLimit(30);
        // With 60 troops and a limit of 30, raising 10 to 12 changes nothing. Lowering to 3 works,
        // although 53 troops are still too many.
        Assert.Equal(10, army.SetCurrentTroopAmount(TROOP_T1_RANGED, 12));
        Assert.Equal(3, army.SetCurrentTroopAmount(TROOP_T1_RANGED, 3));
        // Of the 53 troops, 23 must go: all 3 ranged ones and 20 damagers.
        army.ReduceTotalTroopsToFit();
        Assert.Equal("TROOP_T1_DAMAGER 30", Troops(army));
        Have((TROOP_T1_DAMAGER, 7));
        // Fits each amount to what the city still has, while ReduceTotalTroopsToFit looks at the
        // march limit.
        army.ReduceCurrentAmountsToFitMaxAmounts();
        Assert.Equal("TROOP_T1_DAMAGER 7", Troops(army));
    }

    /// <summary>Siege troops are bad at gathering, so they are removed first, followed by the lowest tiers.</summary>
    [Fact]
    public void The_least_useful_troops_stay_at_home()
    {
        Have((TROOP_T1_SIEGE, 4), (TROOP_T2_SIEGE, 3), (TROOP_T1_DAMAGER, 5), (TROOP_T2_RANGED, 5));
        var army = SetUp<UiMarchSetupViewModelFarming>((TROOP_T1_SIEGE, 4), (TROOP_T2_SIEGE, 3), (TROOP_T1_DAMAGER, 5), (TROOP_T2_RANGED, 5));
        // Ten of the 17 troops must go: 4 and 3 siege troops, then 3 of the 5 damagers of the
        // lower tier.
        SetLimit(7);
        army.ReduceTotalTroopsToFit();
        Assert.Equal("TROOP_T1_DAMAGER 2, TROOP_T2_RANGED 5", Troops(army));
    }

    /// <summary>The army has one troop more than 1,000 / 10, so that nothing is left because of rounding.</summary>
    [Fact]
    public void Gatherers_carry_all_that_is_there()
    {
        SetLimit(500);
        Have((TROOP_T1_DAMAGER, 300), (TROOP_T1_SIEGE, 10));
        // The ground lies at the coordinates that SetUp selects; this is how the army finds the
        // 1,000 resources to carry.
        _rig.Get<WmFarmingGroundDataModel>().Refresh(Around, new() { farmingGrounds = [new() { id = 4, coordinates = At, currentAmount = 1000 }] }, false);
        var army = SetUp<UiMarchSetupViewModelFarming>(WmEntityType.FarmingGround);
        army.FillWithDefaults();
        Assert.Equal(("TROOP_T1_DAMAGER 101", true), (Troops(army), army.IsMarchDefaultSetup));

        // 101 damagers already carry everything, so no siege troop is of use and the switch is
        // refused.
        Assert.False(army.SwitchTroopBestFitOrNull(TROOP_T1_SIEGE));
        army.SetCurrentTroopAmount(TROOP_T1_DAMAGER, 98);
        // 98 damagers carry 980, and three siege troops are added for the remaining 20. Switching
        // a troop type that is already in the army takes it out again.
        Assert.True(army.SwitchTroopBestFitOrNull(TROOP_T1_SIEGE));
        Assert.Equal("TROOP_T1_DAMAGER 98, TROOP_T1_SIEGE 3", Troops(army));
        Assert.True(army.SwitchTroopBestFitOrNull(TROOP_T1_SIEGE));
        Assert.Equal("TROOP_T1_DAMAGER 98", Troops(army));
    }

    /// <summary>Without a guardian, the strongest troops are selected. A guardian that is strong enough takes only a single weak troop along.</summary>
    [Theory]
    [InlineData("", "TROOP_T4_PLUNDERER 3")]
    [InlineData(DEMON, "TROOP_T1_DAMAGER 1")]
    public void Hunters_are_as_strong_as_the_beast(string leader, string expected)
    {
        Have((TROOP_T1_DAMAGER, 100), (TROOP_T4_PLUNDERER, 100));
        _rig.Get<GuardiansModel>().Initialize(
            [new() { id = 1, guardianId = DEMON, owner = new() { id = 7 }, state = Resp.GuardianState.GuardianState_SUMMONED, level = 30 }], []);
        _rig.Get<WmMonsterDataModel>().Refresh(Around, new() { monsters = [new() { id = 3, coordinates = At, level = 1, healthPercentage = 100 }] }, false);
        var army = SetUp<UiMarchSetupViewModelMonster>(WmEntityType.Monster);
        // The leader must be set before the army is filled, because the guardian's strength
        // decides how many troops are added.
        army.SetCurrentGuardian(leader);
        army.FillWithDefaults();
        Assert.Equal(expected, Troops(army));
    }

    [Fact]
    public void Who_starts_a_rally_leaves_room_for_others()
    {
        // The march limit is set far above the capacity of the alliance hall, so that the hall
        // determines the result.
        SetLimit(100_000);
        _rig.Get<BuildingsModel>().Initialize(
        [
            new() { buildingId = 1, slotId = 1, buildingType = Shr.BuildingType.BuildingType_PALACE, level = 20 },
            new() { buildingId = 16, slotId = 16, buildingType = Shr.BuildingType.BuildingType_ALLIANCE_HALL, level = 5 },
        ]);
        var rally = _rig.Get<IUiSelectionModel>().RallySelectionData;
        (rally.IsRallyInitiator, rally.SelectedRallyTargetType) = (true, WmEntityType.City);
        var army = SetUp<UiMarchSetupViewModelRally>();
        // One place of the hall's capacity stays free for somebody who joins.
        Assert.Equal((UiMarchSetupType.RallyPvP, army.Data.BuildingDataProvider.GetAllianceHallCurrentMaxTroopSize() - 1),
            (army.MarchSetupType, army.GetMarchSizeLimit()));
        // The army reads the selection data anew at each query, so the change takes effect without
        // another Initialize.
        rally.IsRallyInitiator = false;
        Assert.Equal((0, false), (army.GetMarchSizeLimit(), army.IsGuardianAllowed));
    }

    [Theory]
    [InlineData(true, InvalidArmySetupReason.NoAllianceHall)]
    [InlineData(false, InvalidArmySetupReason.NoTroopsSet)]
    public void Only_who_starts_a_rally_needs_an_alliance_hall(bool starts, InvalidArmySetupReason expected)
    {
        var rally = _rig.Get<IUiSelectionModel>().RallySelectionData;
        (rally.IsRallyInitiator, rally.SelectedRallyTargetType) = (starts, WmEntityType.City);
        // The city has no alliance hall and the army no troops in both cases. For the initiator
        // the missing hall is reported first; for others it does not matter.
        Assert.Equal(expected, SetUp<UiMarchSetupViewModelRally>().IsArmySetupValidForMarch(out _));
    }

    /// <summary>One bed is free, until another army brings a wounded soldier home.</summary>
    [Fact]
    public void An_attack_is_not_recommended_when_no_bed_is_left_for_its_wounded()
    {
        _rig.Get<BuildingsModel>().Initialize([new() { buildingId = 1, slotId = 1, buildingType = Shr.BuildingType.BuildingType_HOSPITAL, level = 1 }]);
        var army = SetUp<UiMarchSetupViewModelAttack>();
        int beds = army.Data.BuildingDataProvider.GetTotalHospitalCapacity();
        // All beds but one are taken, so the hint is still empty. The wounded soldier in the march
        // below claims the last one.
        _rig.Get<TroopDataModel>().Initialize([new() { troopId = Shr.TroopId.TroopId_TROOP_T1_DAMAGER, inHospitalAmount = beds - 1 }]);
        Assert.Equal("", army.GetMarchNotRecommendedHintText());
        _rig.Get<ExtendedMarchModel>().Initialize(
        [
            new()
            {
                // The march must belong to player 7, since it stands for the player's own army on
                // its way home.
                march = new() { id = 1, player = new() { id = 7 }, target = new() },
                army = new() { troops = [new() { troopId = Shr.TroopId.TroopId_TROOP_T1_DAMAGER, inHospitalAmount = 1 }] },
            },
        ]);
        Assert.NotEqual("", army.GetMarchNotRecommendedHintText());
    }

    /// <summary>Alliance 1 owns the building, and alliance 2 has invaded it.</summary>
    [Theory]
    [InlineData(1, "Construct, Farm, Garrison, Recapture, Repair")]
    [InlineData(2, "Destruct")]
    [InlineData(3, "Invade")]
    [InlineData(-1, "Invade")]
    public void Each_alliance_has_its_own_work_at_a_building(int alliance, string expected)
    {
        // Lists all actions as possible, so that only the relation between alliance and building
        // decides. An alliance that neither owns nor holds it may only invade, and so may a player
        // with the alliance id −1.
        AllianceBuildingInfo building = new()
        {
            AllianceId = 1,
            InvaderAllianceId = 2,
            PossibleActions = [Construct, Farm, Garrison, Attack, Recapture, Repair, Destruct],
        };
        IAllianceBuildingActionCondition[] conditions =
        [
            new AllianceBuildingConstructActionCondition(), new AllianceBuildingFarmActionCondition(), new AllianceBuildingGarrisonActionCondition(),
            new AllianceBuildingRecaptureActionCondition(), new AllianceBuildingRepairActionCondition(), new AllianceBuildingInvadeActionCondition(),
            new AllianceBuildingDestructActionCondition(),
        ];
        // Cuts the common start and end off the type name, so AllianceBuildingFarmActionCondition
        // becomes Farm. The names keep the order of the array, which the expected text must
        // follow.
        Assert.Equal(expected, string.Join(", ", conditions.Where(condition => condition.IsValid(building, alliance))
            .Select(condition => condition.GetType().Name["AllianceBuilding".Length..^"ActionCondition".Length])));
        // The right alliance is not enough: without possible actions, no condition holds.
        Assert.DoesNotContain(conditions, condition => condition.IsValid(building with { PossibleActions = [] }, alliance));
    }

    static Shr.Coordinates At => new() { x = s_target.x, y = s_target.y };
    /// <summary>
    /// An area of a single field at the target, matching the place of the object in each refresh.
    /// </summary>
    static WmRect Around => new(s_target.x, s_target.y, 1, 1);

    /// <summary>
    /// Can also be called after SetUp, since an existing army sees the new limit. It does not
    /// shrink the army by itself.
    /// </summary>
    void SetLimit(int limit)
    {
        _definitions.marchArmySize = limit;
        _rig.Get<StartupDataModel>().Initialize(_definitions, "");
    }

    /// <summary>
    /// Replaces the whole stock: troop types that are not named are gone afterwards. The cast
    /// relies on both enums using the same numbers.
    /// </summary>
    void Have(params (UiTroopId Id, int Amount)[] troops) =>
        _rig.Get<TroopDataModel>().Initialize([.. troops.Select(troop => new Resp.Troop { troopId = (Shr.TroopId)troop.Id, amount = troop.Amount })]);

    TArmy SetUp<TArmy>(params (UiTroopId Id, int Amount)[] troops) where TArmy : UiMarchSetupViewModel
    {
        var army = SetUp<TArmy>(WmEntityType.City);
        // Checks each amount, so that a stock or limit too small for the intended army fails here
        // and not later with a confusing result. These calls also write to the log.
        foreach (var (id, amount) in troops) Assert.Equal(amount, army.SetCurrentTroopAmount(id, amount));
        return army;
    }

    TArmy SetUp<TArmy>(WmEntityType target) where TArmy : UiMarchSetupViewModel
    {
        // The target is selected first, so that it is in place when the army is initialized.
        _rig.Get<IUiSelectionModel>().UpdateSelectedCoordinates(s_target, target);
        var army = _rig.Get<TArmy>();
        army.Initialize();
        // The handlers are attached after Initialize, which keeps events raised during
        // initialization out of the log.
        army.OnDataChanged += () => _log.Add("changed");
        army.OnTriesMarchLimitExceed += () => _log.Add("full");
        return army;
    }

    static string Troops(UiMarchSetupViewModel army)
    {
        Dictionary<UiTroopId, int> troops = [];
        army.GetAllTroops(troops);
        // Sorted by troop id, so the text does not depend on the order in which troops were added.
        // Types reduced to zero do not appear.
        return string.Join(", ", troops.OrderBy(troop => troop.Key).Select(troop => $"{troop.Key} {troop.Value}"));
    }
}
