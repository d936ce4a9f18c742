namespace Tarvenor.Services.Assets.Records;

/// <summary>A picture with a key of type `T`.</summary>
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

/// <summary>The banner of a continuous event. The id is case-insensitive.</summary>
public sealed class ContinuousEventBannerAsset() : SpriteAsset<string>("");
