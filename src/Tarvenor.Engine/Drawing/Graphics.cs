namespace Tarvenor.Engine;

/// Drawing without a scene.
public static class Graphics
{
    /// Fills the target, or the window, with the texture as the material shows it: its "_MainTex" is the source.
    public static void Blit(Texture source, RenderTexture? target, Material material, int pass = 0)
    {
    }
}
