using System.Collections;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Widgets.Scrolling;

/// <summary>Scrolls a list of equally high rows so that a given row is at the top. Positions are normalised: 1 is the top, 0 the bottom.</summary>
public class UiScrollToListIndex : Component
{
    /// <summary>Heights in canvas units.</summary>
    public readonly record struct ScrollingValues(float PaddingTop, float PaddingBottom, float ViewSize, float ContentSize, float EntrySize)
    {
        public float ScrollableSize => ContentSize - ViewSize;

        public float TopOf(int index) => PaddingTop + EntrySize * index;
    }

    static readonly WaitEndOfFrame s_waitForEndOfFrame = new();

    [Authored] public UiListBase m_list;
    [Authored] public ScrollView m_scrollRect;
    /// <summary>The layout whose padding lies above and below the rows.</summary>
    [Authored] public VerticalLayout? m_optionalLayout;
    [Authored] public float m_scrollTime = 0.3f;
    [Authored] public float m_thresholdToEdges = 0.001f;

    public ScrollView ScrollRect => m_scrollRect;

    public bool IsScrolledToTopElement() => MathF.Abs(m_scrollRect.VerticalPosition - 1) < m_thresholdToEdges;
    public bool IsScrolledToBottomElement() => MathF.Abs(m_scrollRect.VerticalPosition) < m_thresholdToEdges;

    public void ScrollTo(int index) => m_scrollRect.VerticalPosition = CalculateNormalizedScrollToPosition(index);

    /// <summary>Waits for a list that was just filled to be laid out. Does nothing on an inactive object.</summary>
    public void ScrollToDelayed(int index)
    {
        if (SceneObject.ActiveInHierarchy) StartCoroutine(ScrollAfterLayout(index));
    }

    /// <summary>Does nothing on an inactive object.</summary>
    public void ScrollToAnimated(int index)
    {
        if (SceneObject.ActiveInHierarchy) StartCoroutine(ScrollToNormalizedPositionAnimated(CalculateNormalizedScrollToPosition(index)));
    }

    public IEnumerator ScrollToNormalizedPositionAnimated(float position)
    {
        var curve = Curve.EaseInOut(0, m_scrollRect.VerticalPosition, 1, position);
        for (float elapsed = 0; elapsed < m_scrollTime;)
        {
            yield return null;
            elapsed += Time.Delta;
            m_scrollRect.VerticalPosition = curve.Evaluate(Math.Min(1, elapsed / m_scrollTime));
        }
    }

    public float CalculateNormalizedScrollToPosition(int index)
    {
        int count = m_list.GetEntryCount();
        if (index < 1 || count < 2) return 1;
        if (index >= count) return 0;
        var values = GetScrollingValues();
        return NormalizedPosition(values.TopOf(index), values.ScrollableSize);
    }

    public ScrollingValues GetScrollingValues()
    {
        Layouts.CompleteNow();
        var padding = m_optionalLayout?.Padding ?? default;
        float content = m_scrollRect.Content!.Rect.Height;
        float entry = (content - padding.Top - padding.Bottom) / Math.Max(1, m_list.GetEntryCount());
        return new(padding.Top, padding.Bottom, m_scrollRect.SceneObject.Rect!.Rect.Height, content, entry);
    }

    /// <summary>Converts a distance from the top of the content. Content that fits the view is always at the top.</summary>
    public static float NormalizedPosition(float denormalizedPosition, float scrollableSize) =>
        scrollableSize > 0 ? 1 - Maths.Clamp01(denormalizedPosition / scrollableSize) : 1;

    IEnumerator ScrollAfterLayout(int index)
    {
        yield return s_waitForEndOfFrame;
        yield return s_waitForEndOfFrame;
        ScrollTo(index);
    }
}
