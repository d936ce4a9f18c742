/*
 * Fills the resource model in one call, with every entry built by the local function at the end.
 * Gold stands at 27,000 of 27,000, while brick and food are below that maximum and still grow.
 */
using Tarvenor.Model.CityResources;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Gallery.Samples.Data;

/// <summary>The sample player's stocks; the gold store is full.</summary>
sealed class SampleResources : ISampleData
{
    public void Fill(Binder binder, long now)
    {
        binder.Get<CityResourcesModel>().Initialize(
        [
            Stock(ResourceName_GOLD, 27_000, 27_000, 4),
            Stock(ResourceName_BRICK, 9_450, 27_000, 3),
            Stock(ResourceName_FOOD, 8_120, 27_000, 2),
            Stock(ResourceName_STAMINA, 86, 120, 0),
            Stock(ResourceName_ENERGY, 84, 210, 0.005f),
            Stock(ResourceName_WORSHIP, 4_210, 0, 0),
            Stock(ResourceName_ANKHS, 340, 0, 0),
            Stock(ResourceName_CRAFTING_TOME, 6, 0, 0),
            Stock(ResourceName_CRAFTING_MATERIAL_INGREDIENT_COMMON, 42, 0, 0),
            Stock(ResourceName_CRAFTING_MATERIAL_MYSTICAL_COMMON, 31, 0, 0),
            Stock(ResourceName_CRAFTING_MATERIAL_ORE_COMMON, 18, 0, 0),
            Stock(ResourceName_CRAFTING_MATERIAL_INGREDIENT_EPIC, 12, 0, 0),
            Stock(ResourceName_CRAFTING_MATERIAL_ORE_EPIC, 4, 0, 0),
        ]);

        // The enum value's name as text, such as "ResourceName_GOLD", identifies the resource. All
        // entries share `now` as their last change. From worship downwards, both maximum and
        // growth are 0.
        Resp.Resource Stock(Shr.ResourceName name, double amount, double most, float perSecond) =>
            new() { resourceName = name.ToString(), amount = amount, maxAmount = most, autoAddPerSecond = perSecond, lastModificationTimestamp = now };
    }
}
