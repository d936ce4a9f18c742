namespace Tarvenor.Services.Assets.Records;

/// The picture of a divine power. Its id counts letter by letter.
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
