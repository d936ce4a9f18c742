namespace Tarvenor.Engine;

/// <summary>Smooths the edges in a camera's picture. It takes one pass over the picture, where antialiasing takes several samples of each pixel.</summary>
public sealed class SoftEdges : Component, IImageEffect
{
    Material? _material;

    public void OnImage(RenderTexture source, RenderTexture? target) => Graphics.Blit(source, target, _material ??= new(Shader.Find("Screen/SoftEdges")));
}
