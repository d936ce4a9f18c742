namespace Tarvenor.CityScene.Gfx;

/// <summary>Fades the tint of a force field's material.</summary>
public sealed class FadeForcefield : FadeableScenelet
{
    static readonly int s_tintColor = Shader.Id("_TintColor");

    [Authored] public Material m_material;

    protected override void SetColor(Color color) => m_material.Set(s_tintColor, color);
}
