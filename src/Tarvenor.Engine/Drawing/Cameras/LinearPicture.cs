namespace Tarvenor.Engine;

/// On a camera: adds light up in linear colour, which may be brighter than the display can show, and makes the picture from it in a last pass.
public sealed class LinearPicture : Component, ICameraHooks, IImageEffect
{
    static readonly int s_linear = Shader.Id("_Linear"), s_exposure = Shader.Id("_Exposure"), s_halo = Shader.Id("_HaloColor");

    Material? _material;

    [field: Authored] public float Exposure { get; set; } = 0.66f;
    /// Bright light spills over, and what is chosen has a halo. Costly without a graphics card.
    [field: Authored] public bool Glows { get; set; } = true;
    /// Of the light around renderers that have a halo.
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
