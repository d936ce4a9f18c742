using Tarvenor.Services.Assets.Records;

namespace Tarvenor.Services.Assets.Properties;

/// A picture that an image shows as soon as it is loaded. Without one the image is off.
public class AsyncSprite : AsyncBase<Sprite>
{
    Image? m_target;

    /// The stand-in until the picture is there.
    public Sprite? Sprite { get; set; }

    /// <param name="property">Used again if there is one.</param>
    public static AsyncSprite Initialize(AsyncSprite? property, Sprite? placeholder, Image? target, AssetLocation location,
        Action<IAsync<Sprite>>? callback = null, int priority = int.MaxValue, bool blockLoadingScreen = false)
    {
        (property ??= new()).Load(placeholder, target, location, callback, priority, blockLoadingScreen);
        return property;
    }

    /// Answers with what there is for now. The image keeps what it shows until the picture comes.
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
