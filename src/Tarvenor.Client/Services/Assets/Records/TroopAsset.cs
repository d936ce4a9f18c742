namespace Tarvenor.Services.Assets.Records;

/// The figure of a marching troop. The letter case of the type does not count.
public interface ITroopAsset : IAsset
{
    string Type { get; }
    AssetLocation PrefabLocation { get; }
}

public sealed class TroopAsset : Asset, ITroopAsset
{
    public string Type { get; set; } = "";
    public AssetLocation PrefabLocation { get; set; }
}
