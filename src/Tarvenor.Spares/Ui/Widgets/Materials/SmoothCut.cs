namespace Tarvenor.Ui.Widgets.Materials;

/// <summary>Darkens the picture of the camera on the same object.</summary>
public sealed class SmoothCut : Component, IImageEffect
{
    static readonly int s_alpha = Shader.Id("_Alpha");

    /// <summary>A material of the shader "Screen/Cut".</summary>
    [Authored] public Material m_material;
    /// <summary>0 leaves the picture as it is, 1 is black.</summary>
    [Authored] public float m_alpha;

    public void OnImage(RenderTexture source, RenderTexture? target)
    {
        m_material.Set(s_alpha, Maths.Clamp01(m_alpha));
        Graphics.Blit(source, target, m_material);
    }
}
