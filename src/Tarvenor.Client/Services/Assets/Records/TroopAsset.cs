namespace Tarvenor.Services.Assets.Records;

/// <summary>The model of a marching troop. The type is case-insensitive.</summary>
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
