/*
 * Gives the rig one speed modifier definition and two modifiers, then asks the data provider for
 * the modified value and the source to display. The cases pair sources that count with some that
 * do not, with and without a march. Value and source come from the same call.
 */
using Tarvenor.Client.Tests.Model;
using Tarvenor.Core;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Modifiers;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Vocabulary;
using static Tarvenor.Proto.Shared.ModifierSource;

namespace Tarvenor.Client.Tests.Ui.Data;

/// <summary>Tests which modifier sources apply to a value, and which of them are displayed.</summary>
public sealed class BoostSourceTests
{
    const Shr.ModifierTarget SPEED = Shr.ModifierTarget.ModifierTarget_ARMY_SPEED;

    /// <summary>Each source adds 10 %.</summary>
    [Theory]
    [InlineData(ModifierSource_BUILDING, ModifierSource_DIVINE_POWER, -1, 1200, UiModifierSource.Invalid)]
    [InlineData(ModifierSource_VIP, ModifierSource_SACRIFICED_GUARDIAN, -1, 1200, UiModifierSource.SacrificedGuardian)]
    [InlineData(ModifierSource_ITEM_BOOST, ModifierSource_CITY_GUARDIAN, -1, 1200, UiModifierSource.CityGuardian)]
    [InlineData(ModifierSource_SACRIFICED_GUARDIAN, ModifierSource_CITY_GUARDIAN, 5, 1000, UiModifierSource.Invalid)]
    [InlineData(ModifierSource_ITEM_BOOST, ModifierSource_THRONE_WARS_LOCATION, -1, 1100, UiModifierSource.ItemBoost)]
    public void Sources_add_up_and_the_guardian_is_named_before_boosts(Shr.ModifierSource one,
        Shr.ModifierSource other, long march, int value, UiModifierSource named)
    {
        using var rig = new FeatureRig();
        // The definition makes army speed a buff, which is how the factors raise the value.
        rig.Get<StartupDataModel>().Initialize(new() { modifierData = [new() { target = SPEED, type = Shr.ModifierType.ModifierType_BUFF }] }, "");
        // Factors are added, not multiplied: 1000 × (1 + 0.1 + 0.1) is 1200, not 1210. With march
        // 5 neither guardian counts and 1000 remains, and the throne wars location does not count
        // even without a march.
        rig.Get<ModifierDataModel>().Initialize([Tenth(1, one), Tenth(2, other)]);
        OptionalOut<UiModifierSource> source = new();

        // The call fills source, so it has to run before the next assertion. The tolerance absorbs
        // the rounding of 0.1f.
        Assert.Equal(value, rig.Get<IModifierDataProvider>().ApplyModifiersDouble(1000, UiModifierTarget.ArmySpeed, march, source), 0.001);
        Assert.Equal(named, source.Result);
    }

    static Shr.Modifier Tenth(long id, Shr.ModifierSource source) => new() { id = id, appliesTo = SPEED, source = source, value = new() { factor = 0.1f } };
}
