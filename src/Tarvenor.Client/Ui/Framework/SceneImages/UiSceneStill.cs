/*
 * Listens for the scene's rendering being switched, from `PostConstruct` until `PreDestruct`. When
 * it stops, the picture is taken from `m_scene`, shrunk and blurred on the GPU into `m_still`, and
 * shown by `m_image`; when it resumes, the image is only hidden.
 */
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.SceneImages;

/// <summary>Shows the scene's last picture blurred while the scene is not rendered. It covers everything that belongs to the scene.</summary>
public sealed class UiSceneStill : UiView
{
    /// <summary>A low resolution makes the shader's small blur radius look large.</summary>
    const int ROWS = 270;

    readonly RenderTexture m_still = new(1, 1), m_halfDone = new(1, 1);
    Material? m_blur;

    [Authored] public UiSceneImage m_scene;
    [Authored] public RawImage m_image;

    [Inject] public UiSceneRenderingChanged SceneRenderingChangedSignal { get; set; }

    public override void PostConstruct()
    {
        base.PostConstruct();
        m_image.Enabled = false;
        SceneRenderingChangedSignal.AddListener(OnSceneRenderingChanged);
    }

    protected override void PreDestruct()
    {
        SceneRenderingChangedSignal.RemoveListener(OnSceneRenderingChanged);
        Life.Destroy(m_still);
        Life.Destroy(m_halfDone);
        Life.Destroy(m_blur);
    }

    void OnSceneRenderingChanged(bool rendered)
    {
        // If the signal reports false twice in a row, the still on show is kept and not blurred
        // again.
        if (!rendered && !m_image.Enabled) Blur(m_scene.TakePicture());
        m_image.Enabled = !rendered;
        Ingame?.BottomBar?.IsBelowFullScreen = !rendered;
    }

    void Blur(RenderTexture picture)
    {
        m_blur ??= new(Shader.Find("Screen/Blur"));
        Fit(m_still, picture);
        Fit(m_halfDone, picture);
        Graphics.Blit(picture, m_still);
        // Each pass reads one texture and writes the other, so the result ends up in `m_still`,
        // the one that is shown.
        Graphics.Blit(m_still, m_halfDone, m_blur, pass: 0);
        Graphics.Blit(m_halfDone, m_still, m_blur, pass: 1);
        m_image.Texture = m_still;
    }

    static void Fit(RenderTexture texture, RenderTexture picture)
    {
        // Keeps the picture's proportions: 1920 x 1080 gives 270 * 1920 / 1080 = 480 columns. The
        // height is the same after each resize, so comparing widths is enough.
        int width = ROWS * picture.Width / picture.Height;
        if (texture.Width == width) return;
        texture.Release();
        (texture.Width, texture.Height) = (width, ROWS);
    }
}
