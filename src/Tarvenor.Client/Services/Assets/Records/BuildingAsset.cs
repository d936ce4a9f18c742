namespace Tarvenor.Services.Assets.Records;

/// What a type of building looks like, level by level.
public interface IBuildingAsset : IAsset
{
    UiBuildingType Type { get; }
    int LevelCount { get; }
    IBuildingLevelData GetLevel(int index);
    /// Stands in every city.
    bool Mandatory { get; }
}

public interface IBuildingLevelData
{
    /// The lowest level that looks so.
    int MinLevel { get; }
    AssetLocation PrefabLocation { get; }
    AssetLocation IconLocation { get; }
}

public sealed class BuildingAsset : Asset, IBuildingAsset
{
    public UiBuildingType Type { get; set; }
    public List<BuildingLevelData> Levels { get; set; } = [];
    public bool Mandatory { get; set; }

    public int LevelCount => Levels.Count;
    public IBuildingLevelData GetLevel(int index) => Levels[index];
}

public sealed class BuildingLevelData : IBuildingLevelData
{
    public int MinLevel { get; set; }
    public AssetLocation PrefabLocation { get; set; }
    public AssetLocation IconLocation { get; set; }
}
