using Tarvenor.Services.Assets.Properties;
using Tarvenor.Services.Assets.Records;

namespace Tarvenor.Ui.Widgets.Pictures;

/// Loads pictures into an image, one after the other, and none twice.
struct LoadedPicture
{
    AsyncSprite? m_sprite;

    /// True if the last wish was for no picture.
    public readonly bool IsNone => m_sprite is null or { AssetPath: "" };

    public void Show(Image image, AssetLocation location, Action<IAsync<Sprite>>? loaded = null)
    {
        image.Enabled = m_sprite is { IsLoaded: true, Sprite: not null } && IsShown(location);         // the old picture would be wrong meanwhile
        if (location.IsEmpty) Forget();
        else if (!image.Enabled) m_sprite = AsyncSprite.Initialize(m_sprite, null, image, location, loaded);
    }

    public readonly void WhenLoaded(Action<IAsync<Sprite>> callback) => m_sprite?.WhenLoaded(callback);

    /// The image shows something else now. A picture that is on its way must not take its place.
    public readonly void Forget()
    {
        if (m_sprite != null) AsyncSprite.Initialize(m_sprite, null, target: null, default);
    }

    readonly bool IsShown(AssetLocation location) => m_sprite!.AssetPath == location.AssetPath && m_sprite.AssetBundle == location.AssetBundle;
}
