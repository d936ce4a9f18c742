namespace Tarvenor.Services.Assets.Records;

/// <summary>The icon of an item, resource, reward and the like. The id is case-insensitive.</summary>
public interface IIconAsset : IAsset
{
    string Id { get; }
    AssetLocation IconLocation { get; }
}

public sealed class IconAsset : Asset, IIconAsset
{
    public string Id { get; set; } = "";
    public AssetLocation IconLocation { get; set; }
}
