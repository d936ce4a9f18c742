using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// Drawing without a scene.
public static class Graphics
{
    static readonly int s_mainTexture = Shader.Id("_MainTex");

    /// Fills the target, or the window, with the texture as the material shows it: its "_MainTex" is the source.
    public static void Blit(Texture source, RenderTexture? target, Material material, int pass = 0)
    {
        if (!Host.Gpu.Draws) return;
        material.Set(s_mainTexture, source);
        var frame = target?.Frame();
        Host.Gpu.DrawInto(frame);
        var mesh = Meshes.Backdrop.OnCard();
        mesh.SetInstances(MemoryMarshal.AsBytes([new InstanceData(Color32.White, Matrix4x4.Identity)]));
        ShaderProgram.Of(material, pass).Use(material);
        Host.Gpu.Draw(mesh, 0, 3);
        if (frame != null) Host.Gpu.Finish(frame);
    }

    /// The same picture in another size.
    public static void Blit(RenderTexture source, RenderTexture? target) => Host.Gpu.Copy(source.Frame(), target?.Frame());
}
