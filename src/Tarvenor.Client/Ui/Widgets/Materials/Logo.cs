namespace Tarvenor.Ui.Widgets.Materials;

/// <summary>Copies two values into a material of the shader "World/Logo" every frame, so that animation clips can drive them.</summary>
public sealed class Logo : Component
{
    static readonly int s_strength = Shader.Id("_StealthStrength"), s_blend = Shader.Id("_StealthBlend");

    [Authored] public Material m_material;
    [Authored] public float m_strength, m_blend, m_strengthMultiplier = 0.5f;

    protected override void OnFrame()
    {
        m_material.Set(s_strength, m_strength * m_strengthMultiplier);
        m_material.Set(s_blend, m_blend);
    }
}
