/*
 * Shades one edge of a scroll view according to how far the content is scrolled from that edge.
 * Initialize hands over the view, and until then OnFrame does nothing. After that,
 * CanContentScroll decides each frame whether there is anything to shade, and AnimationMode picks
 * how IsAtEdge or GetAlphaByDistance turns into the image's alpha or its enabled flag.
 */
namespace Tarvenor.Ui.Widgets.Scrolling;

/// <summary>Shades one edge of a scroll view while there is more beyond it.</summary>
public sealed partial class UiGradientScrollIndicator : Component
{
    const float EDGE_EPSILON = 0.0005f;
    /// <summary>The fraction of the difference to the target alpha that is covered per second.</summary>
    const float FADE_SPEED = 8;

    [Authored] public GradientAlignment m_alignment;
    [Authored] public Graphic m_image;

    ScrollView? m_scrollRect;
    GradientAnimationMode m_mode;

    public GradientAnimationMode AnimationMode
    {
        get => m_mode;
        set
        {
            if (value == m_mode) return;
            m_mode = value;
            // Instant mode shows and hides through Enabled alone, so it needs full alpha, and it
            // stays hidden until OnFrame has checked the edge. The fading modes start enabled at
            // alpha 0.
            bool switched = value == GradientAnimationMode.InstantVisibility;
            ApplyAlpha(switched ? 1 : 0);
            m_image.Enabled = !switched;
        }
    }

    public void Initialize(ScrollView scrollRect) => m_scrollRect = scrollRect;

    public void ApplyAlpha(float percent) => m_image.Renderer.Alpha = percent;
    public void ApplyAlphaByScrollPercent() => ApplyAlpha(GetAlphaByDistance());

    /// <summary>The normalized distance to this edge.</summary>
    public float GetAlphaByDistance() => m_alignment switch
    {
        GradientAlignment.Top => 1 - m_scrollRect!.VerticalPosition,
        GradientAlignment.Bottom => m_scrollRect!.VerticalPosition,
        GradientAlignment.Left => m_scrollRect!.HorizontalPosition,
        _ => 1 - m_scrollRect!.HorizontalPosition,
    };

    public bool IsAtEdge() => GetAlphaByDistance() <= EDGE_EPSILON;

    public bool CanContentScroll()
    {
        if (m_scrollRect is not { Enabled: true } view || view.Content.OrNone() is not { } content) return false;
        Vector2 room = (view.Viewport.OrNone() ?? view.SceneObject.Rect!).Size, size = content.Size;
        return view.Vertical ? size.Y > room.Y : size.X > room.X;
    }

    protected override void OnFrame()
    {
        if (!m_scrollRect.Exists()) return;
        bool can = CanContentScroll();
        // In instant mode a scrollable view leaves the flag to the switch below; otherwise the
        // image would be turned on and off again in every frame spent at the edge.
        if (!can || m_mode != GradientAnimationMode.InstantVisibility) m_image.Enabled = can;
        if (!can) return;
        switch (m_mode)
        {
            case GradientAnimationMode.FadeInstant:
                float wanted = IsAtEdge() ? 0 : 1, now = m_image.Renderer.Alpha;
                // The lerp alone only nears its target, so it snaps within 0.005. At 60 frames per
                // second a step covers 8 / 60, about 13 %, of the rest.
                if (now != wanted) ApplyAlpha(MathF.Abs(wanted - now) < 0.005f ? wanted : Maths.Lerp(now, wanted, Time.Delta * FADE_SPEED));
                break;
            case GradientAnimationMode.FadeDistance:
                ApplyAlphaByScrollPercent();
                break;
            case GradientAnimationMode.InstantVisibility:
                m_image.Enabled = !IsAtEdge();
                break;
        }
    }

    protected override void OnDestroyed() => RemoveGradient(this);
}
