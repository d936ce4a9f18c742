namespace Tarvenor.Services.Assets.Records;

public interface IGuardianLevelData
{
    AssetLocation PrefabLocation { get; }
    /// On a march it looks like this entry of the monster with its name, counted from 1.
    int WmMonsterAssetNumber { get; }
}

/// A guardian at one stage of its growth.
public sealed class GuardianLevelData : IGuardianLevelData
{
    public AssetLocation PrefabLocation { get; set; }
    public int WmMonsterAssetNumber { get; set; }
}
