using Tarvenor.Services.Assets.Properties;
using Tarvenor.Services.Assets.Records;

namespace Tarvenor.Ui.Widgets.Pictures;

/// Loads pictures into an image, one after the other, and none twice.
struct LoadedPicture
{
    AsyncSprite? m_sprite;

    public void Show(Image image, AssetLocation location)
    {
        image.Enabled = m_sprite is { IsLoaded: true } && IsShown(location);
        if (image.Enabled || location.IsEmpty) return;         // the old picture would be wrong meanwhile
        m_sprite = AsyncSprite.Initialize(m_sprite, null, image, location);
    }

    /// Somebody else has put a picture into the image. One that is on its way must not take its place.
    public readonly void Forget()
    {
        if (m_sprite != null) AsyncSprite.Initialize(m_sprite, null, target: null, default);
    }

    readonly bool IsShown(AssetLocation location) => m_sprite!.AssetPath == location.AssetPath && m_sprite.AssetBundle == location.AssetBundle;
}
