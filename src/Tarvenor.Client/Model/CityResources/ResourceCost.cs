using Tarvenor.Ui.Data.Definitions;

namespace Tarvenor.Model.CityResources;

/// An amount of a resource that something costs.
public readonly record struct ResourceCost(UiResourceType Resource, long Amount)
{
    /// The rarest resource first, whatever the amounts.
    public static int CompareByRarityDescend(ResourceCost a, ResourceCost b, IStartupDataProvider definitions) =>
        definitions.GetResourceRarity(b.Resource) - definitions.GetResourceRarity(a.Resource);
}
