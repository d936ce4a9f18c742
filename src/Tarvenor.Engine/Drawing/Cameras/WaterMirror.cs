namespace Tarvenor.Engine;

/// <summary>Renders the reflection in water for the camera on the same object, at half its resolution.</summary>
public sealed class WaterMirror : Component, ICameraHooks
{
    static readonly int s_mirror = Shader.Id("uMirror"), s_plane = Shader.Id("uMirrorPlane");

    RenderTexture? _picture;

    [field: Authored] public float WaterHeight { get; set; }
    /// <summary>The layers in the reflection. Small objects can be left out.</summary>
    [field: Authored] public int CullingMask { get; set; } = Layers.All;

    public void OnBeforeRender(Camera camera)
    {
        Shader.SetGlobal(s_plane, default(Vector4));
        if (Quality.Level == 0) return;                 // without a reflection, the water shows the sky
        int width = Math.Max(1, camera.PixelWidth / 2), height = Math.Max(1, camera.PixelHeight / 2), layers = camera.CullingMask & CullingMask;
        if (_picture == null || _picture.Width != width || _picture.Height != height)
        {
            _picture?.Release();
            _picture = new(width, height) { Name = "water mirror", HalfFloat = true };
        }
        var view = camera.MirroredView(WaterHeight);
        WorldDrawing.Prepare(camera.View(), view, layers, new(width, height));
        Host.Gpu.DrawInto(_picture.Frame());
        Host.Gpu.Clear(camera.Background);
        WorldDrawing.Draw(view, layers);
        Host.Gpu.Finish(_picture.Frame());
        Shader.SetGlobal(s_mirror, _picture);
        Shader.SetGlobal(s_plane, new Vector4(0, 1, 0, 1));
    }

    /// <summary>Disables the reflection for other cameras, which have different views.</summary>
    public void OnAfterRender(Camera camera) => Shader.SetGlobal(s_plane, default(Vector4));

    protected override void OnDestroyed() => _picture?.Release();
}
