/*
 * Compares the prices and construction times that screens show with those that the server's
 * BuildingWork computes, for all building kinds and levels. The definitions come from the server's
 * own BuildingTable, so both sides start from the same numbers. Each round loads random modifiers
 * into the client's model and adds the same list up with ModifierSum. The results must then be
 * equal without any tolerance.
 */
using Tarvenor.Client.Tests.Model;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Modifiers;
using Tarvenor.Rules;
using Tarvenor.Rules.Tables;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Proto.Shared.ModifierTarget;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Client.Tests.Ui.Data;

/// <summary>The server adds modifiers in the order of its own list, but the client sorts them by target and source first.</summary>
public sealed class BuildingPriceTests : IDisposable
{
    /// <summary>
    /// Modifier draws from these targets and Definitions describes them, so a target added here
    /// gets its definition as well.
    /// </summary>
    static readonly Shr.ModifierTarget[] s_targets = [ModifierTarget_CONSTRUCTION_COST, ModifierTarget_CONSTRUCTION_SPEED];

    readonly FeatureRig _rig = new();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Screens_show_what_the_server_charges_at_all_levels_with_all_boosts()
    {
        var definitions = Definitions();
        _rig.Get<StartupDataModel>().Initialize(definitions, "");
        var buildings = _rig.Get<IBuildingDataProvider>();
        var price = new Construction();
        // The fixed seed repeats the same modifiers in each run, so a failure can be reproduced.
        var random = new Random(7);
        // The first round has no modifiers and compares the plain prices, and the last one has
        // eleven.
        for (int boosts = 0; boosts < 12; boosts++)
        {
            List<Shr.Modifier> modifiers = [.. Enumerable.Range(1, boosts).Select(id => Modifier(id, random))];
            // Sum knows only the modifiers of this round, so none of an earlier round may remain
            // in the model.
            _rig.Get<ModifierDataModel>().Initialize(modifiers);
            ModifierSum cheaper = Sum(modifiers, ModifierTarget_CONSTRUCTION_COST), faster = Sum(modifiers, ModifierTarget_CONSTRUCTION_SPEED);
            foreach (var level in definitions.buildingData)
            {
                var type = UiEnumHelper.Convert(level.buildingType);
                // The same price object is filled anew for each level and must be read before the
                // next call.
                buildings.GetCreationCost(type, level.level, price);
                foreach (var cost in level.cost)
                    Assert.Equal(BuildingWork.Amount(cost, cheaper), price.GetModifiedCost(UiEnumHelper.Convert(cost.resourceName)));
                Assert.Equal(BuildingWork.Seconds(level.buildTime, faster), buildings.GetConstructionDurationInSecs(type, level.level));
            }
        }
    }

    /// <summary>
    /// The upper bound of Next is exclusive, hence the + 1 to include PLAYER_TITLE. A drawn MARCH
    /// becomes VIP. Factors run from -0.040 to 0.149, so some modifiers work against the player.
    /// </summary>
    static Shr.Modifier Modifier(int id, Random random) => new()
    {
        id = id,
        appliesTo = s_targets[random.Next(s_targets.Length)],
        source = (Shr.ModifierSource)random.Next(1, (int)Shr.ModifierSource.ModifierSource_PLAYER_TITLE + 1)
            is var source and not Shr.ModifierSource.ModifierSource_MARCH ? source : Shr.ModifierSource.ModifierSource_VIP,
        value = new() { factor = random.Next(-40, 150) / 1000f },
    };

    static ModifierSum Sum(List<Shr.Modifier> modifiers, Shr.ModifierTarget target)
    {
        var sum = new ModifierSum();
        // Adding in list order matters, because sums of floating-point numbers can depend on the
        // order.
        foreach (var modifier in modifiers.Where(m => m.appliesTo == target)) sum.Add(ModifierTypes.Of(target), modifier.value!.factor, modifier.value.summand);
        return sum;
    }

    static Resp.StaticStartupData Definitions() => new()
    {
        buildingData =
        [
            .. from kind in BuildingTable.All
               from level in Enumerable.Range(1, BuildingTable.HIGHEST_LEVEL)
               select new Resp.BuildingData
               {
                   // Times are given in milliseconds, so 2.5 seconds become 2500, and fractions
                   // are cut off. All three resources cost the same amount.
                   buildingType = kind.Type,
                   level = level,
                   buildTime = (long)(kind.Seconds.At(level) * 1000),
                   cost =
                   [
                       .. new[] { ResourceName_BRICK, ResourceName_FOOD, ResourceName_GOLD }.Select(resource =>
                           new Shr.Cost { resourceName = resource, amount = (int)kind.Cost.At(level) }),
                   ],
               },
        ],
        modifierData = [.. s_targets.Select(target => new Shr.ModifierBaseData { target = target, type = ModifierTypes.Of(target) })],
    };
}
