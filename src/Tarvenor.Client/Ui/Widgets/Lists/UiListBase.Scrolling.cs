using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>Edge gradients and scrolling to an entry, for a list inside a scroll view.</summary>
public abstract partial class UiListBase
{
    static readonly Vector3[] s_corners = new Vector3[4];

    [Authored] public bool m_activateGradientIndicator = true;
    /// <summary>The parent of the edge gradients; the viewport if null.</summary>
    [Authored] public RectTransform? m_optionalGradientParent;
    [Authored] public UiMappingGradientAlignmentToPrefab? m_overrideGradients;
    /// <summary>The scroll view; looked up among the list's ancestors if null.</summary>
    [Authored] public ScrollView? m_parentScrollRect;

    UiGradientScrollIndicator? m_gradientStart, m_gradientEnd;

    /// <summary>Scrolls immediately, and only as far as needed.</summary>
    public void EnsureThatEntryIsFullyVisible(ScrollView scrollView, int index)
    {
        if (index < 0 || index >= GetEntryCount() || ActiveEntryAt(index)?.SceneObject.Rect is not { } entry || !scrollView.Content.Exists()) return;
        Layouts.CompleteNow();
        var view = scrollView.Viewport.OrNone() ?? scrollView.SceneObject.Rect!;
        float hidden = scrollView.Content!.Rect.Height - view.Rect.Height;
        if (hidden <= 0) return;

        entry.WorldCorners(s_corners);
        float above = view.ToLocal(s_corners[1]).Y - view.Rect.Max.Y, below = view.Rect.Min.Y - view.ToLocal(s_corners[0]).Y;
        float way = above > 0 ? above : -Math.Max(0, below);
        if (MathF.Abs(way) > 0.01f) scrollView.VerticalPosition = Maths.Clamp01(scrollView.VerticalPosition + way / hidden);
    }

    void ShowGradients()
    {
        if (!m_activateGradientIndicator) return;
        m_parentScrollRect ??= GetInParents<ScrollView>(inactive: true);
        if (m_parentScrollRect.OrNone() is not { } view || MainListOf(view) != this || view.Get<UiScrollRectGradients>() != null) return;
        ReleaseGradients();
        (m_gradientStart, m_gradientEnd) = UiGradientScrollIndicator.RequestPair(view, m_optionalGradientParent, m_overrideGradients);
    }

    void ReleaseGradients()
    {
        UiGradientScrollIndicator.ReleaseGradient(m_gradientStart);
        UiGradientScrollIndicator.ReleaseGradient(m_gradientEnd);
        m_gradientStart = m_gradientEnd = null;
    }

    /// <summary>Of several lists in one scroll view, only the first has shaded edges.</summary>
    static UiListBase? MainListOf(ScrollView view) => view.Content.OrNone()?.GetInChildren<UiListBase>(inactive: true);
}
