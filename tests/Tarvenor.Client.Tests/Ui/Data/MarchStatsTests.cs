/*
 * Checks which bonuses reach a troop's stats on a march, and which modifier targets apply to a
 * troop and stat. The constructor loads the server's definitions, gives player 7 three guardians
 * and hands the calculator its providers. One test compares a stat before and after modifiers and
 * a leader are added; the other reads ModifierMappings directly, without the rig's data.
 */
using Tarvenor.Client.Tests.Model;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Guardians;
using Tarvenor.Model.Modifiers;
using Tarvenor.Model.Players;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Widgets.Values;
using Tarvenor.Vocabulary;
using static Tarvenor.Proto.Shared.ModifierTarget;
using static Tarvenor.Vocabulary.UiTroopId;
using static Tarvenor.Vocabulary.UiTroopStat;

namespace Tarvenor.Client.Tests.Ui.Data;

/// <summary>Uses the game server's definitions.</summary>
public sealed class MarchStatsTests : IDisposable
{
    const string NOBODY = "", MONKEY = "MONSTER_SIEGE_MONKEY", DEMON = "MONSTER_UNDERWORLD_DARK_DEMON", TREE = "MONSTER_HEALER_TREE";

    readonly FeatureRig _rig = new(serverTime: 1000);
    readonly Shr.PlayerInfo _me = new() { id = 7 };
    /// <summary>
    /// The calculator is created here and not taken from the rig, so it has no providers until
    /// Initialize has run.
    /// </summary>
    readonly MarchStatCalculator _calculator = new();

    public MarchStatsTests()
    {
        _rig.Get<StartupDataModel>().Initialize(StaticDataBuilder.Build(new(1)), "");
        _rig.Get<PlayerModel>().Initialize(_me, vipLevelUp: false);
        // Leader finds a guardian among the player's own, so those who lead in the tests must be
        // in the model first.
        _rig.Get<GuardiansModel>().Initialize([Guardian(1, MONKEY), Guardian(2, DEMON), Guardian(3, TREE)], []);
        _calculator.Initialize(Data.TroopDataProvider, Data.GuardianDataProvider, Data.MarchDataProvider);
    }

    IUiLogicData Data => _rig.Get<IUiLogicData>();

    public void Dispose() => _rig.Dispose();

    /// <summary>At level 10, a guardian's skill adds 5 %.</summary>
    [Theory]
    [InlineData(Loot, TROOP_T1_DAMAGER, NOBODY, 1)]
    [InlineData(Loot, TROOP_T1_DAMAGER, MONKEY, 1.05)]
    [InlineData(Loot, TROOP_T1_DAMAGER, DEMON, 1)]
    [InlineData(Loot, UNDEAD_T1, DEMON, 1.05)]
    [InlineData(MarchSpeed, UNDEAD_T1, DEMON, 1)]
    public void The_guardian_who_leads_the_march_counts_and_the_one_in_the_city_does_not(UiTroopStat stat, UiTroopId troop, string leader, double factor)
    {
        // The usual value is taken without a leader and before the modifiers exist. Measured after
        // them, it would already contain the VIP bonus, and the factors below would no longer fit.
        float usual = _calculator.GetSingleTroopStatValue(stat, troop, new());
        // Both modifiers raise loot by half and differ in their source. The one from the city's
        // guardian must drop out, so 0.5 is added once and not twice.
        _rig.Get<ModifierDataModel>()
            .Initialize([Modifier(1, Shr.ModifierSource.ModifierSource_CITY_GUARDIAN), Modifier(2, Shr.ModifierSource.ModifierSource_VIP)]);
        // Bonuses are summed before they multiply: with the monkey, 1 + 0.05 + 0.5 = 1.55 times
        // the usual loot. Multiplying them one after the other would give 1.575.
        Assert.Equal(usual * (stat == Loot ? factor + 0.5 : factor), _calculator.GetSingleTroopStatValue(stat, troop, Leader(leader)), 1e-3);
        // This question names no troop, so the demon counts as boosting loot although his skill
        // helps the undead and leaves the damager at factor 1. March speed stays without a boost.
        Assert.Equal(factor > 1 || leader == DEMON && stat == Loot, _calculator.IsStatBoostedByGuardian(stat, Leader(leader)));
    }

    [Fact]
    public void Buildings_of_alliances_have_a_bonus_of_their_own()
    {
        // The list starts with an entry so that the test can see what a call does to earlier
        // contents.
        List<UiModifierTarget> targets = [UiModifierTarget.Invalid];
        ModifierMappings.GetAffectingModifers(INVALID, UiValue.DataType.TroopFieldDamage, targets);
        Assert.Equal([UiModifierTarget.Invalid], targets);
        // A valid troop replaces what the list held. The result goes from the narrow to the broad:
        // the troop's tier, its branch, then the stat for all troops.
        ModifierMappings.GetAffectingModifers(TROOP_T2_DAMAGER, UiValue.DataType.TroopFieldDamage, targets);
        Assert.Equal([UiModifierTarget.TroopT2Damager, UiModifierTarget.InfantryDamage, UiModifierTarget.TroopFieldDamage], targets);
        // The target of the march adds a fourth kind of bonus: against an alliance building, the
        // plunder capacity for such buildings comes last.
        ModifierMappings.GetAffectingModifers(TROOP_T1_PLUNDERER, UiValue.DataType.TroopLootCapacity, targets, WmEntityType.AllianceBuilding);
        Assert.Equal([UiModifierTarget.TroopT1Plunderer, UiModifierTarget.LootCapacity, UiModifierTarget.AbPlunderCapacity], targets);
    }

    /// <summary>
    /// Looks the guardian up by kind, not by unique id.
    /// </summary>
    GuardianDataValues Leader(string guardian) => Data.GuardianDataProvider.GetGuardianValuesByOwnId(guardian);

    Resp.Guardian Guardian(int id, string kind) =>
        new() { id = id, guardianId = kind, owner = _me, state = Resp.GuardianState.GuardianState_SUMMONED, level = 10, evolutionLevel = 5 };

    /// <summary>
    /// A factor of 0.5 means half as much again, not half the value.
    /// </summary>
    static Shr.Modifier Modifier(int id, Shr.ModifierSource source) =>
        new() { id = id, appliesTo = ModifierTarget_LOOT_CAPACITY, source = source, value = new() { factor = 0.5f } };
}
