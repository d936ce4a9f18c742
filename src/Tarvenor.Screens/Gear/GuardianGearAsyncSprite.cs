using Tarvenor.Services.Assets.Properties;
using Tarvenor.Services.Assets.Records;
using Tarvenor.Ui.Widgets.Effects;

namespace Tarvenor.Ui.Screens.Gear;

/// <summary>The picture of a piece of gear. Passes the horizontal texture range of the picture to the image's material.</summary>
public sealed class GuardianGearAsyncSprite : AsyncSprite
{
    readonly Image? m_image;

    public GuardianGearAsyncSprite(Image? image, AssetLocation location, Action<IAsync<Sprite>>? loaded = null,
        int priority = int.MaxValue, bool blockLoadingScreen = false)
    {
        m_image = image;
        Load(null, image, location, loaded, priority, blockLoadingScreen);
    }

    /// <summary>Does nothing for an image without a `UiUVHelperComponent`.</summary>
    public static void SetTextureCoordinates(Image? image, Sprite? sprite)
    {
        if (sprite == null || image?.Get<UiUVHelperComponent>() is not { } helper) return;
        helper.SetValues(sprite.OuterUv.X, sprite.OuterUv.Width);
    }

    protected override Sprite? OnAssetLoaded(Sprite? sprite)
    {
        base.OnAssetLoaded(sprite);
        SetTextureCoordinates(m_image, sprite);
        return sprite;
    }
}
