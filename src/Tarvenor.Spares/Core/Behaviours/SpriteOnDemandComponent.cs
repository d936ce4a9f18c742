using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Properties;

namespace Tarvenor.Core.Behaviours;

/// <summary>Fetches the picture of an image when it is first needed, so that the scene does not bring it into memory.</summary>
public sealed class SpriteOnDemandComponent : Component
{
    /// <summary>Lets go of the picture while it is off.</summary>
    [Authored] public bool m_resetOnDisable;
    [Authored] public bool m_enableOnLoadComplete = true;
    [Authored] public bool m_loadAsync;
    [Authored] public Image m_image;
    [Authored] public string m_assetPath, m_assetBundle;

    public void Reset() => m_image.OrNone()?.Sprite = null;

    protected override void OnEnabled()
    {
        if (m_image.Sprite.Exists()) return;
        if (m_loadAsync)
        {
            AsyncSprite.Initialize(null, null, m_image, new(m_assetPath, m_assetBundle), _ => OnLoadComplete());
            return;
        }
        m_image.Sprite = AssetLoader.Instance.LoadAssetSync<Sprite>(m_assetPath, m_assetBundle);
        OnLoadComplete();
    }

    protected override void OnDisabled()
    {
        if (m_resetOnDisable) Reset();
    }

    void OnLoadComplete()
    {
        if (m_enableOnLoadComplete) m_image.OrNone()?.Enabled = true;
    }
}
