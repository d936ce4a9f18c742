/*
 * Plain data for the city's surroundings, with a read-only interface for callers and settable
 * properties for filling the record; it has no key of its own, so records compete only by event
 * and priority.
 */
namespace Tarvenor.Services.Assets.Records;

/// <summary>The models of flags, construction sites and empty building slots.</summary>
public interface IBuildingEnvironmentAsset : IAsset
{
    AssetLocation BuildingFlagLocation { get; }
    AssetLocation MandatoryFlagLocation { get; }
    AssetLocation ConstructionSiteLocation { get; }
    AssetLocation SlotMarkerLocation { get; }
}

public sealed class BuildingEnvironmentAsset : Asset, IBuildingEnvironmentAsset
{
    public AssetLocation BuildingFlagLocation { get; set; }
    public AssetLocation MandatoryFlagLocation { get; set; }
    public AssetLocation ConstructionSiteLocation { get; set; }
    public AssetLocation SlotMarkerLocation { get; set; }
}
