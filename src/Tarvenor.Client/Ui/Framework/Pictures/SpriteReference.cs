using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Properties;

namespace Tarvenor.Ui.Framework.Pictures;

/// Names a picture, itself or by its place in a bundle, and loads it once for all who show it.
public sealed class SpriteReference : EngineObject
{
    readonly List<Image> m_pendingTargets = [];
    Sprite? m_sprite;
    AsyncSprite? m_loader;

    public SpriteReference(Sprite sprite) => m_sprite = sprite;
    public SpriteReference(string assetPath, string assetBundle) => (AssetPath, AssetBundle) = (assetPath, assetBundle);

    public string AssetPath { get; } = "";
    public string AssetBundle { get; } = "";

    /// At once, if its bundle is open; else none.
    public Sprite? GetSprite()
    {
        if (!m_sprite.Exists() && AssetPath != "" && AssetBundle != "") m_sprite = AssetLoader.Instance.LoadAssetSync<Sprite>(AssetPath, AssetBundle);
        return m_sprite;
    }

    /// Now, or when it has come. After a failure the next one who asks tries again.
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
