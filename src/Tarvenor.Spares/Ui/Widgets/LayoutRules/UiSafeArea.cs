namespace Tarvenor.Ui.Widgets.LayoutRules;

/// <summary>Keeps a full-screen rectangle a fixed number of pixels away from the top and bottom of the screen.</summary>
public sealed class UiSafeArea : ScreenFitter
{
    const float MIN_INSET = 0.01f;

    [Authored] public float m_pixelsTop = 132, m_pixelsBottom = 102;
    /// <summary>False removes the insets.</summary>
    [Authored] public bool m_enabled;
    [Authored] public RectTransform? m_target;
    [Authored] public CanvasScaler? m_canvasScaler;
    /// <summary>Fills the free strips; active only while there are both.</summary>
    [Authored] public SceneObject? m_decorators;

    protected override void Fit(Vector2 screenSize)
    {
        if (m_target == null || m_canvasScaler == null) return;
        var ratio = m_canvasScaler.ReferenceResolution / screenSize;
        float unitsPerPixel = m_enabled ? Math.Max(ratio.X, ratio.Y) : 0, top = m_pixelsTop * unitsPerPixel, bottom = m_pixelsBottom * unitsPerPixel;
        m_target.OffsetMin = m_target.OffsetMin with { Y = bottom };
        m_target.OffsetMax = m_target.OffsetMax with { Y = -top };
        m_decorators?.SetActive(MathF.Abs(top) > MIN_INSET && MathF.Abs(bottom) > MIN_INSET);
    }
}
