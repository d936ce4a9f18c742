namespace Tarvenor.Services.Assets.Records;

/// <summary>The world map models of a monster type, by level.</summary>
public interface IMonsterAsset : IAsset
{
    /// <summary>Case-sensitive.</summary>
    string Type { get; }
    int LevelCount { get; }
    IMonsterLevelData GetLevel(int index);
}

public interface IMonsterLevelData
{
    /// <summary>The highest monster level that uses this entry.</summary>
    int ToLevel { get; }
    AssetLocation PrefabLocation { get; }
}

public sealed class MonsterAsset : Asset, IMonsterAsset
{
    public string Type { get; set; } = "";
    public List<MonsterLevelData> Levels { get; set; } = [];

    public int LevelCount => Levels.Count;
    public IMonsterLevelData GetLevel(int index) => Levels[index];
}

public sealed class MonsterLevelData : IMonsterLevelData
{
    public int ToLevel { get; set; }
    public AssetLocation PrefabLocation { get; set; }
}
