/*
 * Compares the texture with the on-screen rectangle every frame and recreates it when size or
 * sampling differs. UpdateRenderTextureSize waits until rectangle, canvas, camera and texture all
 * exist, so subclasses may supply camera and texture late.
 */
namespace Tarvenor.CityScene.Pictures;

/// <summary>Base class that keeps a camera's texture as large as the rectangle of the interface that shows it.</summary>
public abstract class SceneRenderTextureControllerBase : Component
{
    const int SMALLEST = 2;

    [Authored] public RectTransform? m_uiTargetImage;
    /// <summary>The size of the texture in percent. Values outside 1 to 99 mean the full size.</summary>
    [Authored] public int m_renderTargetSizePercent = 100;
    [Authored] public Camera? m_camera;
    /// <summary>The number of samples per pixel.</summary>
    [Authored] public int m_antialiasing = 1;
    [Authored] public RenderTexture? m_renderTexture;
    Canvas? m_canvas;

    public Canvas? Canvas => m_canvas ??= m_uiTargetImage.OrNone()?.GetInParents<Canvas>(inactive: true);

    public void Initialize() => SetupRenderTexture();

    public void SetupRenderTexture()
    {
        if (m_renderTexture is { IsCreated: false }) m_renderTexture.MipMaps = false;
    }

    public Vector2 GetTargetSizeInPixels() => m_uiTargetImage!.Size * Canvas!.ScaleFactor;

    public void UpdateRenderTextureSize()
    {
        if (!m_uiTargetImage.Exists() || !Canvas.Exists() || m_camera.OrNone() is not { } camera || m_renderTexture.OrNone() is not { } texture) return;
        var size = GetTargetSizeInPixels();
        int width = (int)size.X, height = (int)size.Y;
        // Integer division rounds down: 50 percent of 801 by 600 pixels gives 400 by 300.
        if (m_renderTargetSizePercent is > 0 and < 100) (width, height) = (m_renderTargetSizePercent * width / 100, m_renderTargetSizePercent * height / 100);
        bool fits = width == texture.Width && height == texture.Height && m_antialiasing == texture.Antialiasing;
        // A collapsed rectangle leaves the texture at its former size, which also keeps a zero
        // height out of the aspect ratio.
        if (!fits && width >= SMALLEST && height >= SMALLEST)
        {
            texture.Release();
            texture.Width = width;
            texture.Height = height;
            texture.Antialiasing = m_antialiasing;
            // Taken from the unrounded size, so rounding the texture does not distort the picture.
            camera.Aspect = size.X / size.Y;
        }
        // Reached without a resize too, so a texture that fits but was not yet created is created
        // here.
        if (texture.IsCreated) return;
        SetupRenderTexture();
        texture.Create();
    }

    protected override void OnFrame() => UpdateRenderTextureSize();
}
