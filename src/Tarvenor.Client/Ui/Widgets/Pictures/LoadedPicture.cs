using Tarvenor.Services.Assets.Properties;
using Tarvenor.Services.Assets.Records;

namespace Tarvenor.Ui.Widgets.Pictures;

/// <summary>Loads sprites into an image, and skips a sprite that is already shown.</summary>
struct LoadedPicture
{
    AsyncSprite? m_sprite;

    /// <summary>True if no sprite is requested.</summary>
    public readonly bool IsNone => m_sprite is null or { AssetPath: "" };

    public void Show(Image image, AssetLocation location, Action<IAsync<Sprite>>? loaded = null)
    {
        image.Enabled = m_sprite is { IsLoaded: true, Sprite: not null } && IsShown(location);         // the old picture would be wrong meanwhile
        if (location.IsEmpty) Forget();
        else if (!image.Enabled) m_sprite = AsyncSprite.Initialize(m_sprite, null, image, location, loaded);
    }

    public readonly void WhenLoaded(Action<IAsync<Sprite>> callback) => m_sprite?.WhenLoaded(callback);

    /// <summary>Call it when the image shows something else, so that a sprite that is still loading does not replace it.</summary>
    public readonly void Forget()
    {
        if (m_sprite != null) AsyncSprite.Initialize(m_sprite, null, target: null, default);
    }

    readonly bool IsShown(AssetLocation location) => m_sprite!.AssetPath == location.AssetPath && m_sprite.AssetBundle == location.AssetBundle;
}
