namespace Tarvenor.Services.Assets.Records;

/// What a monster of the world map looks like, level by level.
public interface IMonsterAsset : IAsset
{
    /// Counts letter by letter.
    string Type { get; }
    int LevelCount { get; }
    IMonsterLevelData GetLevel(int index);
}

public interface IMonsterLevelData
{
    /// The highest level that looks so.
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
