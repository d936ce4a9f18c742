namespace Tarvenor.Services.Assets.Records;

/// <summary>The models and icons of a building type, by level.</summary>
public interface IBuildingAsset : IAsset
{
    UiBuildingType Type { get; }
    int LevelCount { get; }
    IBuildingLevelData GetLevel(int index);
    /// <summary>Whether every city has this building.</summary>
    bool Mandatory { get; }
}

public interface IBuildingLevelData
{
    /// <summary>The lowest building level that uses this entry.</summary>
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
