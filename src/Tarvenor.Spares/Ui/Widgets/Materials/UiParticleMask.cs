using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Materials;

/// <summary>Clips particles in the interface to a rectangle. Ordinary masks only clip graphics.</summary>
public sealed class UiParticleMask : UiViewWithoutContext
{
    static readonly Vector3[] s_worldCorners = new Vector3[4];

    /// <summary>Its clip rectangle is restored on disable. Without a renderer, it is also the material that is clipped.</summary>
    [Authored] public Material? m_referenceMaterial;
    [Authored] public RectTransform? m_sourceMask;
    /// <summary>Gets a material of its own, so that other users of the shared one are not clipped.</summary>
    [Authored] public Renderer? m_renderer;
    Vector4 m_initialClipRect;
    Material? m_targetMaterial;

    public static int HashClipRectParameter { get; } = Shader.Id("_ClipRect");

    /// <summary>Left, bottom, right and top in world units.</summary>
    public void SetClipRect(Vector4 rect) => m_targetMaterial.OrNone()?.Set(HashClipRectParameter, rect);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (m_referenceMaterial != null) m_initialClipRect = m_referenceMaterial.GetVector(HashClipRectParameter);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_targetMaterial = m_renderer != null ? m_renderer.Material : m_referenceMaterial;
    }

    protected override void OnFrame()
    {
        if (m_sourceMask.OrNone() is not { } mask) return;
        mask.WorldCorners(s_worldCorners);
        SetClipRect(new(s_worldCorners[0].X, s_worldCorners[0].Y, s_worldCorners[2].X, s_worldCorners[2].Y));
    }

    protected override void OnDisabled()
    {
        if (m_referenceMaterial != null) SetClipRect(m_initialClipRect);
        base.OnDisabled();
    }
}
