using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>Full-screen drawing without a scene.</summary>
public static class Graphics
{
    static readonly int s_mainTexture = Shader.Id("_MainTex");

    /// <summary>Draws the texture over the whole target, or the window, with a material whose "_MainTex" is set to the source.</summary>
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

    /// <summary>Copies and scales the picture.</summary>
    public static void Blit(RenderTexture source, RenderTexture? target) => Host.Gpu.Copy(source.Frame(), target?.Frame());
}
