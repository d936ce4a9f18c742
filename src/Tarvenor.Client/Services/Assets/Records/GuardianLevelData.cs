namespace Tarvenor.Services.Assets.Records;

public interface IGuardianLevelData
{
    AssetLocation PrefabLocation { get; }
    /// <summary>A march shows the model with this number, counted from 1, of the monster record with the guardian's name.</summary>
    int WmMonsterAssetNumber { get; }
}

/// <summary>The model of a guardian at one evolution level.</summary>
public sealed class GuardianLevelData : IGuardianLevelData
{
    public AssetLocation PrefabLocation { get; set; }
    public int WmMonsterAssetNumber { get; set; }
}
