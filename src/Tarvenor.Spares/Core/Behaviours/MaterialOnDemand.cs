using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Properties;

namespace Tarvenor.Core.Behaviours;

/// <summary>Fetches the material of a renderer when it is first needed, so that the scene does not bring it into memory.</summary>
public sealed class MaterialOnDemand : Component
{
    /// <summary>Else the renderer's own copy is read.</summary>
    [Authored] public bool m_isSharedMaterial;
    /// <summary>Without it, a material that was loaded in the background is not put on.</summary>
    [Authored] public bool m_enableOnLoadComplete = true;
    [Authored] public bool m_loadAsync;
    [Authored] public Renderer? m_renderer;
    [Authored] public string m_assetPath, m_assetBundle;

    public Material? GetCurrentMaterial() => m_isSharedMaterial ? m_renderer.OrNone()?.SharedMaterial : m_renderer.OrNone()?.Material;
    public void SetMaterialNull() => m_renderer.OrNone()?.SharedMaterial = null;

    protected override void OnEnabled()
    {
        if (GetCurrentMaterial().Exists()) return;
        if (m_loadAsync) AsyncMaterial.Initialize(null, null, new(m_assetPath, m_assetBundle), OnLoadComplete);
        else m_renderer.OrNone()?.Material = AssetLoader.Instance.LoadAssetSync<Material>(m_assetPath, m_assetBundle);
    }

    void OnLoadComplete(IAsync<Material> loaded)
    {
        if (m_enableOnLoadComplete && m_renderer.OrNone() is { } renderer) (renderer.SharedMaterial, renderer.Enabled) = (loaded.Asset, true);
    }
}
