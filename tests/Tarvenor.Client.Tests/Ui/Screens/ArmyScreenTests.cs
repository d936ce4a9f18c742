/*
 * Tests the rules behind the training page, the modifier overview and the parade ground. The
 * overview tests walk the static definitions and compare the targets found there with the rows of
 * the overview. The parade ground test loads startup data, troops and modifiers into a feature
 * rig, while a dispatch proxy plays the guardian. Its view model must be recalculated before its
 * totals are read.
 */
using System.Reflection;
using Tarvenor.Client.Tests.Model;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Modifiers;
using Tarvenor.Model.Troops;
using Tarvenor.Proto;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Data.Troops;
using Tarvenor.Ui.Screens.Modifiers;
using Tarvenor.Ui.Screens.Parades;
using Tarvenor.Ui.Screens.Troops;
using Tarvenor.Vocabulary;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Proto.Shared.ModifierSource;
using static Tarvenor.Proto.Shared.ModifierTarget;
using static Tarvenor.Ui.Screens.Troops.TrainingControls;
using static Tarvenor.Vocabulary.UiTroopRestriction;

namespace Tarvenor.Client.Tests.Ui.Screens;

public sealed class ArmyScreenTests
{
    const UiTroopRestriction FREE = UiTroopRestriction.None;

    /// <summary>
    /// The first argument restricts plain training, the second premium training. Offer disappears
    /// as soon as the premium way is blocked too. With several restrictions, the one that has to be
    /// solved first decides: a busy queue gives SpeedUpOther even when resources are short, and an
    /// inactive divine power gives GoToTemple even when the queue is busy. What no action can cure,
    /// such as MaxedOut, leaves no control.
    /// </summary>
    [Theory]
    [InlineData(FREE, FREE, Offer | Train)]
    [InlineData(NotEnoughResources, FREE, Offer | GetResources)]
    [InlineData(NotEnoughResources | TooManyTasksActive | TrainingCapacityExceeded, FREE, Offer | SpeedUpOther)]
    [InlineData(TooManyTasksActive | TrainingCapacityExceeded, TrainingCapacityExceeded, SpeedUpOther)]
    [InlineData(TrainingCapacityExceeded | MaxedOut, TrainingCapacityExceeded | MaxedOut, TrainingControls.None)]
    [InlineData(DivinePowerNotYetActivated | TooManyTasksActive, DivinePowerNotYetActivated, GoToTemple)]
    [InlineData(CannotBeProduced | TooManyTasksActive, CannotBeProduced, TrainingControls.None)]
    public void The_training_page_offers_only_what_can_help(UiTroopRestriction plain, UiTroopRestriction premium, TrainingControls expected) =>
        Assert.Equal(expected, TrainingControlsRule.For(plain, premium));

    [Fact]
    public void The_overview_lists_every_bonus_that_the_definitions_can_grant()
    {
        var data = StaticDataBuilder.Build(new(1));
        data.modifierData.Clear();        // the definitions list all targets, even those without any source
        var listed = ModifierOverviewDefinition.Categories.SelectMany(category => category.Entries).Select(entry => entry.Target).ToList();
        var modifiers = new ModifierDataProvider();     // modifiers that unlock a feature have no value to display
        var granted = TargetsIn(data).Select(UiEnumHelper.Convert)
            .Where(target => target != UiModifierTarget.Invalid && !modifiers.IsUnlockModifier(target)).ToHashSet();
        // Guards the next check: if the walk through the definitions found nothing, an empty set
        // would pass it unnoticed.
        Assert.Contains(UiModifierTarget.HealCosts, granted);
        // Works in one direction only. A listed target that nothing grants is accepted, but a
        // granted target without a row fails.
        Assert.Empty(granted.Except(listed));
        Assert.Distinct(listed);
    }

    /// <summary>A row for absolute values ignores relative bonuses.</summary>
    [Fact]
    public void The_overview_shows_the_shares_that_guardians_give()
    {
        var data = StaticDataBuilder.Build(new(1));
        // Guardians give bonuses through their skills and through the modifier ranges of their
        // gear, so both sources are collected.
        var shares = data.guardian.SelectMany(kind => kind.skills).Select(skill => skill.target)
            .Concat(data.guardianGearDefinitions.SelectMany(plan => plan.gearModifierRanges).Select(range => range.modifierTarget))
            .Select(UiEnumHelper.Convert).ToHashSet();
        Assert.DoesNotContain(
            ModifierOverviewDefinition.Categories.SelectMany(category => category.Entries),
            entry => entry.EntryType == ModifierOverviewDefinition.ModifierEntryType.AbsoluteModifier && shares.Contains(entry.Target));
    }

    /// <summary>There are 100 troops with an attack of 10, and a guardian with an attack of 50 whose two skills add 10 and 4 per troop.</summary>
    [Theory]
    [InlineData(false, 1000 + 50 + 400 + 200)]
    [InlineData(true, 1000)]
    public void A_guardian_at_home_adds_its_last_skill_and_the_sacrifice_for_each_troop(bool isAway, float withoutBonus)
    {
        using var rig = new FeatureRig(serverTime: 1000);
        rig.Get<StartupDataModel>().Initialize(StaticDataBuilder.Build(new(1)), "");
        rig.Get<TroopDataModel>().Initialize([new() { troopId = Shr.TroopId.TroopId_TROOP_T1_DAMAGER, amount = 100 }]);
        // Only the sacrifice raises the damage. Ice and earth protection tie at 0.1, and the 0.5
        // for fire comes from a march, which must not count for the best protection.
        rig.Get<ModifierDataModel>().Initialize(
        [
            new() { id = 1, appliesTo = ModifierTarget_TROOP_FIELD_DAMAGE, source = ModifierSource_SACRIFICED_GUARDIAN, value = new() { summand = 2 } },
            new() { id = 2, appliesTo = ModifierTarget_ICE_PROTECTION, source = ModifierSource_VIP, value = new() { factor = 0.1f } },
            new() { id = 3, appliesTo = ModifierTarget_EARTH_PROTECTION, source = ModifierSource_VIP, value = new() { factor = 0.1f } },
            new() { id = 4, appliesTo = ModifierTarget_FIRE_PROTECTION, source = ModifierSource_MARCH, value = new() { factor = 0.5f } },
        ]);
        var guardians = DispatchProxy.Create<IGuardianDataProvider, OneGuardian>();
        ((OneGuardian)guardians).IsAway = isAway;
        var army = new UiParadeGroundViewModel
        {
            TroopDataProvider = rig.Get<ITroopDataProvider>(),
            ModifierDataProvider = rig.Get<IModifierDataProvider>(),
            BuildingDataProvider = rig.Get<IBuildingDataProvider>(),
            GuardianDataProvider = guardians,
        };
        army.RecalculateStats();
        // At home: 100 × 10 for the troops, 50 for the guardian, 100 × 4 for its last skill and
        // 100 × 2 for the sacrifice make 1650. The first skill's 10 is not added. Away, only the
        // 1000 of the troops remain.
        Assert.Equal(withoutBonus, army.GetTotalMainPhaseDamage(excludeModifier: true));
        Assert.Equal(withoutBonus - 1000, army.GetGuardianShare(UiModifierTarget.TroopFieldDamage));
        Assert.Equal(UiModifierTarget.IceProtection, army.GetBestElementalProtectionModifier());
    }

    /// <summary>
    /// Collects modifier targets recursively from messages, their properties and fields, and lists.
    /// Properties inherited from a base class are skipped. Null, text and numbers fall to the last
    /// case and end the recursion.
    /// </summary>
    static IEnumerable<Shr.ModifierTarget> TargetsIn(object? value) => value switch
    {
        Shr.ModifierTarget target => [target],
        WireMessage message => message.GetType().GetProperties().Where(p => p.DeclaringType == message.GetType()).Select(p => p.GetValue(message))
            .Concat(message.GetType().GetFields().Select(f => f.GetValue(message))).SelectMany(TargetsIn),
        System.Collections.IList list => list.Cast<object>().SelectMany(TargetsIn),
        _ => [],
    };

    /// <summary>
    /// DispatchProxy derives a class from this one at run time, so it must stay unsealed and keep a
    /// parameterless constructor.
    /// </summary>
    public class OneGuardian : DispatchProxy
    {
        public bool IsAway { get; set; }

        /// <summary>
        /// Receives each call made through the interface. Values written into args are copied back
        /// to the caller's out parameters when the method returns.
        /// </summary>
        protected override object? Invoke(MethodInfo? targetMethod, object?[]? args)
        {
            switch (targetMethod!.Name)
            {
                case nameof(IGuardianDataProvider.GetCityGuardianName): return "LION";
                case nameof(IGuardianDataProvider.IsOnMarch): return IsAway;
                case nameof(IGuardianDataProvider.GetState): return UiGuardianState.Summoned;
                case nameof(IGuardianDataProvider.GetStatFieldDamage): return 50f;
                case nameof(IGuardianDataProvider.GetActiveSkillIndices):
                    ((List<int>)args![2]!).AddRange([0, 1]);
                    return null;
                case nameof(IGuardianDataProvider.GetSkillModifierTarget):
                    args![2] = UiModifierTarget.TroopFieldDamage;
                    return true;
                case nameof(IGuardianDataProvider.GetSkillModifier):
                    args![4] = (int)args[1]! == 0 ? 10f : 4f;
                    args[5] = 0f;
                    return true;
                // Gives zero or false for value types. It throws for void, string or interface
                // return types, so a newly called method of that kind needs a case of its own.
                default: return Activator.CreateInstance(targetMethod.ReturnType);
            }
        }
    }
}
