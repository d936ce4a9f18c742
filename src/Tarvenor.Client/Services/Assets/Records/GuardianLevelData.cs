namespace Tarvenor.Services.Assets.Records;

public interface IGuardianLevelData
{
    AssetLocation PrefabLocation { get; }
    /// A march shows the model with this number, counted from 1, of the monster record with the guardian's name.
    int WmMonsterAssetNumber { get; }
}

/// The model of a guardian at one evolution level.
public sealed class GuardianLevelData : IGuardianLevelData
{
    public AssetLocation PrefabLocation { get; set; }
    public int WmMonsterAssetNumber { get; set; }
}
