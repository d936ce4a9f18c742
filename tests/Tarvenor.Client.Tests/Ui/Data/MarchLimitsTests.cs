/*
 * Checks the limits of three march calculations: duration, the price of spying and the number of
 * unlocked presets. The constructor supplies hand-written settings and a palace of level 10, so
 * the expected numbers depend on values visible here and not on the server's definitions.
 */
using Tarvenor.Client.Tests.Model;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Modifiers;
using Tarvenor.Ui.Data;
using Tarvenor.Vocabulary;

namespace Tarvenor.Client.Tests.Ui.Data;

public sealed class MarchLimitsTests : IDisposable
{
    readonly FeatureRig _rig = new();

    public MarchLimitsTests()
    {
        // A speed factor of 1 leaves the speeds in the tests as they are. Among the three spy
        // costs, the base cost is the one that names a resource.
        _rig.Get<StartupDataModel>().Initialize(new()
        {
            marchSpeedToMapSpeedFactor = 1,
            marchPresetCount = 3,
            spyBaseCost = new() { resourceName = Shr.ResourceName.ResourceName_GOLD, amount = 100 },
            spyDifferenceCost = new() { amount = 20 },
            spyMinCost = new() { amount = 300 },
            allianceBuildingSpyCostFactor = 2.5f,
        }, "");
        _rig.Get<BuildingsModel>().Initialize([new() { buildingId = 1, slotId = 1, buildingType = Shr.BuildingType.BuildingType_PALACE, level = 10 }]);
    }

    IUiLogicData Data => _rig.Get<IUiLogicData>();

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// 10 / 3 = 3.33 seconds are rounded up to 4. A speed of 0 gives 0 instead of a division by
    /// zero, and 1e13 seconds are cut to the largest int.
    /// </summary>
    [Theory]
    [InlineData(3, 10, 4)]
    [InlineData(0, 10, 0)]
    [InlineData(0.0001f, 1e9f, int.MaxValue)]
    public void Marches_take_their_time(float speed, float distance, int seconds) =>
        Assert.Equal(seconds, Data.MarchDataProvider.GetMarchDurationSecs(speed, distance));

    /// <summary>
    /// An alliance building multiplies the price of the same level by 2.5, from 960 to 2400. A very
    /// low level cannot push it below the minimum of 300.
    /// </summary>
    [Theory]
    [InlineData(8, WmEntityType.City, 960)]
    [InlineData(8, WmEntityType.AllianceBuilding, 2400)]
    [InlineData(-40, WmEntityType.City, 300)]
    public void Spies_cost_more_against_the_stronger(int enemyLevel, WmEntityType target, int expected)
    {
        Data.MarchDataProvider.GetSpyCost(enemyLevel, target, out int cost, out var type);
        Assert.Equal((expected, UiResourceType.Gold), (cost, type));
    }

    [Fact]
    public void Research_and_VIPs_open_presets_of_their_own()
    {
        _rig.Get<ModifierDataModel>()
            .Initialize([Preset(1, Shr.ModifierSource.ModifierSource_DIVINE_POWER, 1), Preset(2, Shr.ModifierSource.ModifierSource_VIP, 2)]);
        // Three presets from the settings and one from research give 1 to 4, while the two from
        // VIP count separately from 101. The range runs from -5 to 194, so ids below 1 and those
        // between and above the two groups must be locked.
        Assert.Equal([1, 2, 3, 4, 101, 102], Enumerable.Range(-5, 200).Where(id => !Data.MarchPresetDataProvider.IsLocked(id)));
    }

    static Shr.Modifier Preset(int id, Shr.ModifierSource source, float amount) =>
        new() { id = id, appliesTo = Shr.ModifierTarget.ModifierTarget_MARCH_PRESET, source = source, value = new() { summand = amount } };
}
