using Tarvenor.Core;

namespace Tarvenor.Model.AllianceBuildings;

/// What a kind of alliance building is like.
public sealed record AllianceBuildingData
{
    public AllianceBuildingType Type { get; init; }
    public AllianceBuildingCategory Category { get; init; }
    /// In tiles.
    public IntVector2 Size { get; init; }
    /// The alliance has to have these first.
    public AllianceBuildingType[] RequiredBuildingTypes { get; init; } = [];
    public string RequiredDivinePowerId { get; init; } = "";
    public int MaxAmountPerCategory { get; init; }
}
