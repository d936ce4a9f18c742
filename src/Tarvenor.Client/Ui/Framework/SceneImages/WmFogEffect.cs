namespace Tarvenor.Ui.Framework.SceneImages;

/// <summary>The fog that hides the transition between the world map and the strategic map. It is shown by one image at a time.</summary>
public sealed class WmFogEffect : Component
{
    static readonly int s_fogIntensityPropertyId = Shader.Id("_FogIntensity");
    static readonly int s_screenRatioPropertyId = Shader.Id("_Ratio");

    Material? m_material;
    RawImage? m_target;

    /// <summary>Adds a full-size image for the fog, switched off.</summary>
    public static RawImage AddTarget(SceneObject o)
    {
        var image = o.Add<RawImage>(i => i.PointerTarget = false);
        image.Enabled = false;
        return image;
    }

    /// <summary>0 is clear, 1 hides everything.</summary>
    public void SetFogIntensity(float intensity, RawImage target)
    {
        if (target != m_target) m_target.OrNone()?.Enabled = false;
        m_target = target;
        target.Enabled = intensity > 0;
        if (intensity <= 0) return;

        target.Material = m_material ??= new(Shader.Find("Ui/Fog"));
        m_material.Set(s_fogIntensityPropertyId, intensity);
        m_material.Set(s_screenRatioPropertyId, (float)Screen.Width / Screen.Height);
    }

    protected override void OnDestroyed() => Life.Destroy(m_material);
}
