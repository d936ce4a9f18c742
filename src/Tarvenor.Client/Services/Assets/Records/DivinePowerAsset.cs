namespace Tarvenor.Services.Assets.Records;

/// <summary>The icon of a divine power. The id is case-sensitive.</summary>
public interface IDivinePowerAsset : IAsset
{
    string Id { get; }
    AssetLocation IconLocation { get; }
}

public sealed class DivinePowerAsset : Asset, IDivinePowerAsset
{
    public string Id { get; set; } = "";
    public AssetLocation IconLocation { get; set; }
}
