namespace Tarvenor.Engine;

/// <summary>Renders a camera's picture in linear colour with a high dynamic range, and applies tone mapping in a final pass.</summary>
public sealed class LinearPicture : Component, ICameraHooks, IImageEffect
{
    static readonly int s_linear = Shader.Id("_Linear"), s_exposure = Shader.Id("_Exposure"), s_halo = Shader.Id("_HaloColor");

    Material? _material;

    [field: Authored] public float Exposure { get; set; } = 0.66f;
    /// <summary>Enables bloom, and halos around highlighted objects. Expensive with software rendering.</summary>
    [field: Authored] public bool Glows { get; set; } = true;
    /// <summary>The colour around renderers with a halo.</summary>
    [field: Authored] public Color HaloColor { get; set; } = Color.White;

    public void OnBeforeRender(Camera camera) => Shader.SetGlobal(s_linear, 1);
    public void OnAfterRender(Camera camera) => Shader.SetGlobal(s_linear, 0);

    public void OnImage(RenderTexture source, RenderTexture? target)
    {
        _material ??= new(Shader.Find("Screen/Picture"));
        _material.Keyword("PLAIN", !Glows);
        _material.Set(s_exposure, Exposure);
        _material.Set(s_halo, HaloColor);
        Graphics.Blit(source, target, _material);
    }
}
