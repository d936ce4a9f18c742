/*
 * Tests the list of bonuses that a guardian gives, both for a guardian the player owns and for one
 * stored in a battle report. The constructor loads definitions, the crafting flag, the player and
 * one summoned guardian into the models of a feature rig. Wear then adds gear to that guardian,
 * and the view model computes the rows from these models. The report case passes all its data in
 * directly.
 */
using Tarvenor.Client.Tests.Model;
using Tarvenor.Frame.FeatureFlags;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Gear;
using Tarvenor.Model.Guardians;
using Tarvenor.Model.Players;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Vocabulary;
using static Tarvenor.Proto.Response.GuardianState;
using static Tarvenor.Vocabulary.UiModifierTarget;

namespace Tarvenor.Client.Tests.Ui.Screens;

/// <summary>The guardian has level 10 and one star: 5 % for each battle skill, and 3 % for the city.</summary>
public sealed class GuardianBonusTests : IDisposable
{
    const string TREE = "MONSTER_HEALER_TREE";

    readonly FeatureRig _rig = new(serverTime: 1000);

    public GuardianBonusTests()
    {
        _rig.Get<StartupDataModel>().Initialize(StaticDataBuilder.Build(new(1)), "");
        _rig.Get<FeatureFlagModel>().Initialize([new() { flag = FeatureFlags.ENABLE_CRAFTING, isActive = true }]);
        // The same player is loaded as the current one and set as the guardian's owner, which
        // makes the guardian the player's own.
        var me = new Shr.PlayerInfo { id = 7 };
        _rig.Get<PlayerModel>().Initialize(me, vipLevelUp: false);
        _rig.Get<GuardiansModel>().Initialize([new() { id = 1, guardianId = TREE, owner = me, state = GuardianState_SUMMONED, level = 10 }], []);
    }

    public void Dispose() => _rig.Dispose();

    UiModifierListViewModel List => _rig.Get<UiModifierListViewModel>();

    [Fact]
    public void Gear_adds_to_learned_skills_and_replaces_locked_ones()
    {
        // Troop defense is a learned skill, so its 0.05 grows to 0.07. Infantry defense is still
        // locked, so only the 0.01 of the gear counts and the row appears as unlocked. The two
        // fire bonuses have no skill and add up to 0.07 in a single row.
        Wear((Shr.ModifierTarget.ModifierTarget_TROOP_DEFENSE, 0.02f), (Shr.ModifierTarget.ModifierTarget_INFANTRY_DEFENSE, 0.01f));
        Wear((Shr.ModifierTarget.ModifierTarget_FIRE_DAMAGE, 0.03f), (Shr.ModifierTarget.ModifierTarget_FIRE_DAMAGE, 0.04f));
        (UiModifierTarget, double, bool)[] expected =
        [
            (FoodProduction, 0.03, false), (TroopDefense, 0.07, false), (InfantryDefense, 0.01, false), (FireDamage, 0.07, false),
            (HospitalizationRatio, 0.05, true), (RangedDefense, 0.05, true), (CavalryDefense, 0.05, true), (MarchSize, 0.05, true),
        ];
        var shown = List.GetModifiers(TREE, 1, showOnlyUnlocked: false, showCitySkills: true, showBattleSkills: true);
        Assert.Equal(expected, shown.Select(row => (row.Target, Math.Round(row.GetRelative(), 4), row.m_isLocked)));
        // Troop defense, infantry defense and fire damage remain. Food production is a city skill
        // and is left out here.
        Assert.Equal(3, List.GetModifiers(TREE, 1, showOnlyUnlocked: true, showCitySkills: false, showBattleSkills: true).Count);
    }

    [Fact]
    public void Reports_show_the_skills_and_gear_that_were_there_in_the_battle()
    {
        var gear = new GuardianGear(1, "", 0, [new(TroopDefense, 0.02f, 0), new(FireDamage, 0.03f, 0)], UiGuardianGearState.Equipped);
        var guardian = new ReportGuardian { type = TREE, skills = [new("SKILL_TROOP_DEFENSE", 0.5f, 0)], gear = [gear] };
        // Combined, the skill's 0.5 and the gear's 0.02 make one row of 0.52. Otherwise the gear
        // stands alone, and fire damage moves to the front because the larger bonus comes first.
        Assert.Equal([(TroopDefense, 0.52), (FireDamage, 0.03)], Values(combine: true));
        Assert.Equal([(FireDamage, 0.03), (TroopDefense, 0.02)], Values(combine: false));

        IEnumerable<(UiModifierTarget, double)> Values(bool combine) =>
            List.GetModifiers(guardian, combine).Select(row => (row.Target, Math.Round(row.GetRelative(), 4)));
    }

    /// <summary>
    /// Holds all gear put on so far. xUnit creates a new instance of the class for each test, so it
    /// starts empty.
    /// </summary>
    readonly List<Resp.GuardianGear> _worn = [];

    /// <summary>
    /// Puts on one more piece of gear, with one modifier for each bonus. The guardian id must match
    /// the one loaded in the constructor.
    /// </summary>
    void Wear(params (Shr.ModifierTarget Target, float Factor)[] bonuses)
    {
        _worn.Add(new()
        {
            uniqueId = _worn.Count + 1,
            guardianId = 1,
            state = Resp.GuardianGearState.GuardianGearState_EQUIPPED,
            modifiers = [.. bonuses.Select(bonus => new Resp.GuardianGearModifierData { target = bonus.Target, values = new() { factor = bonus.Factor } })],
        });
        // The startup call receives the complete list each time, so pieces worn earlier are passed
        // again along with the new one.
        _rig.Get<GuardianGearDataModel>().InitializeOnStartupWithEquippedGear(new() { gear = [.. _worn] });
    }
}
