using Tarvenor.Ui.Data.Definitions;

namespace Tarvenor.Model.CityResources;

/// <summary>An amount of a resource that something costs.</summary>
public readonly record struct ResourceCost(UiResourceType Resource, long Amount)
{
    /// <summary>The rarest resource first, whatever the amounts.</summary>
    public static int CompareByRarityDescend(ResourceCost a, ResourceCost b, IStartupDataProvider definitions) =>
        definitions.GetResourceRarity(b.Resource) - definitions.GetResourceRarity(a.Resource);
}
