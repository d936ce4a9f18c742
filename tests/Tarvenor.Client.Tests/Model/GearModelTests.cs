/*
 * Checks how the gear model files what the server sends. Both tests push a message through a
 * service of the FeatureRig and then query the model, so the path from service to model is covered
 * too. One concerns crafting plans built from the startup data, the other the pieces that a player
 * owns.
 */
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Gear;
using Tarvenor.Vocabulary;
using static Tarvenor.Proto.Response.GuardianGearState;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Client.Tests.Model;

public sealed class GearModelTests : IDisposable
{
    readonly FeatureRig _rig = new();

    GuardianGearDataModel Model => _rig.Get<GuardianGearDataModel>();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Hidden_plans_are_left_out_and_costs_list_the_rarest_resource_first()
    {
        var data = new Resp.StaticStartupData
        {
            resourceDefinitions =
            [
                new() { resourceName = ResourceName_GOLD, resourceRarity = Shr.Rarity.Rarity_COMMON },
                new() { resourceName = ResourceName_FOOD, resourceRarity = Shr.Rarity.Rarity_LEGENDARY },
                new() { resourceName = ResourceName_BRICK, resourceRarity = Shr.Rarity.Rarity_EPIC },
            ],
        };
        // Assigned in a second step because the costs are derived from the resource definitions
        // above. They are listed as gold, food, brick; sorted by rarity they must come out as food
        // (legendary), brick (epic), gold (common).
        data.guardianGearDefinitions =
        [
            new() { gearId = "hidden" },
            new()
            {
                gearId = "shown",
                craftingPlanVisible = true,
                craftingCosts = [.. data.resourceDefinitions.Select(resource => new Shr.Cost { resourceName = resource.resourceName })],
            },
        ];
        _rig.Push<IStartupDataService>(new Resp.StaticStartupDataWithHash { hash = "a", data = data });

        var plan = Assert.Single(Model.GetAllGearDefinitions());
        Assert.Equal([UiResourceType.Food, UiResourceType.Brick, UiResourceType.Gold], plan.Costs.Select(cost => cost.Resource));
    }

    /// <summary>
    /// A piece counts as worn only if it is equipped and has a guardian: with guardian 0 it goes to
    /// the inventory despite its state. A piece still in crafting is in neither list. The second
    /// push has the same uniqueId and must replace the first entry, not add to it.
    /// </summary>
    [Theory]
    [InlineData(7, GuardianGearState_EQUIPPED, 1, 0)]
    [InlineData(7, GuardianGearState_NOT_EQUIPPED, 0, 1)]
    [InlineData(0, GuardianGearState_EQUIPPED, 0, 1)]
    [InlineData(7, GuardianGearState_IN_CRAFTING, 0, 0)]
    public void A_piece_that_is_pushed_twice_is_filed_once(long guardian, Resp.GuardianGearState state, int worn, int inInventory)
    {
        for (int i = 0; i < 2; i++) _rig.Push<IGuardianGearService>(new Resp.GuardianGear { uniqueId = 1, guardianId = guardian, state = state });
        Assert.Equal((worn, inInventory), (Model.GetEquippedGear(guardian).Count, Model.GetUnequippedGear().Count));
    }
}
