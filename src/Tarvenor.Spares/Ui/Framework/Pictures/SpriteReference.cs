using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Properties;

namespace Tarvenor.Ui.Framework.Pictures;

/// <summary>Refers to a sprite directly or by its path in a bundle. The sprite is loaded once for all images that show it.</summary>
public sealed class SpriteReference : EngineObject
{
    readonly List<Image> m_pendingTargets = [];
    Sprite? m_sprite;
    AsyncSprite? m_loader;

    public SpriteReference(Sprite sprite) => m_sprite = sprite;
    public SpriteReference(string assetPath, string assetBundle) => (AssetPath, AssetBundle) = (assetPath, assetBundle);

    public string AssetPath { get; } = "";
    public string AssetBundle { get; } = "";

    /// <summary>Null if its bundle has not been loaded.</summary>
    public Sprite? GetSprite()
    {
        if (!m_sprite.Exists() && AssetPath != "" && AssetBundle != "") m_sprite = AssetLoader.Instance.LoadAssetSync<Sprite>(AssetPath, AssetBundle);
        return m_sprite;
    }

    /// <summary>Sets the image's sprite now or when it has been loaded. A failed load is repeated at the next call.</summary>
    public void Load(Image target)
    {
        if (m_sprite.Exists())
        {
            target.Sprite = m_sprite;
            return;
        }
        m_pendingTargets.Add(target);
        if (m_pendingTargets.Count == 1) m_loader = AsyncSprite.Initialize(m_loader, null, null, new(AssetPath, AssetBundle), OnLoaded);
    }

    void OnLoaded(IAsync<Sprite> loaded)
    {
        m_sprite = loaded.Asset;
        foreach (var target in m_pendingTargets) target.OrNone()?.Sprite = m_sprite;
        m_pendingTargets.Clear();
    }
}
