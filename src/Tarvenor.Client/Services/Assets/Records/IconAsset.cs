namespace Tarvenor.Services.Assets.Records;

/// The picture of an item, a resource, a reward … The letter case of the id does not count.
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
