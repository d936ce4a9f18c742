namespace Tarvenor.Services.Assets.Records;

/// A picture that is found by a key of its own kind.
public interface ISpriteAsset<out T> : IAsset
{
    T Id { get; }
    AssetLocation AssetLocation { get; }
}

public abstract class SpriteAsset<T>(T id) : Asset, ISpriteAsset<T>
{
    public T Id { get; set; } = id;
    public AssetLocation AssetLocation { get; set; }
}

/// The wide picture of a continuous event. The letter case of the id does not count.
public sealed class ContinuousEventBannerAsset() : SpriteAsset<string>("");
