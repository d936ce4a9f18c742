using Tarvenor.Services.Assets.Records;

namespace Tarvenor.Services.Assets.Properties;

/// <summary>A sprite that is shown in an image once it is loaded. If the sprite is missing, the image is disabled.</summary>
public class AsyncSprite : AsyncBase<Sprite>
{
    Image? m_target;

    /// <summary>The placeholder, and later the loaded sprite.</summary>
    public Sprite? Sprite { get; set; }

    /// <param name="property">An existing property to reuse, or null.</param>
    public static AsyncSprite Initialize(AsyncSprite? property, Sprite? placeholder, Image? target, AssetLocation location,
        Action<IAsync<Sprite>>? callback = null, int priority = int.MaxValue, bool blockLoadingScreen = false)
    {
        (property ??= new()).Load(placeholder, target, location, callback, priority, blockLoadingScreen);
        return property;
    }

    /// <summary>Returns the placeholder. The image does not change until the sprite is loaded.</summary>
    public Sprite? Load(Sprite? placeholder, Image? target, AssetLocation location,
        Action<IAsync<Sprite>>? callback = null, int priority = int.MaxValue, bool blockLoadingScreen = false)
    {
        (m_target, Sprite) = (target, placeholder);
        LoadInternal(location, callback, priority, blockLoadingScreen);
        return Sprite;
    }

    public void Apply(Sprite? sprite)
    {
        Sprite = sprite;
        if (m_target.OrNone() is { } target) (target.Sprite, target.Enabled) = (sprite, sprite != null);
    }

    protected override Sprite? OnAssetLoaded(Sprite? sprite)
    {
        Apply(sprite);
        return sprite;
    }
}
