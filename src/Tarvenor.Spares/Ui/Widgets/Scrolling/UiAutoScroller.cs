/*
 * Brings a chosen object of a scroll view into sight. Scroll starts a coroutine that waits a
 * frame, asks the content for its target and hands it to ScrollToElement, which sets the
 * normalized position on each axis that can scroll.
 */
using System.Collections;

namespace Tarvenor.Ui.Widgets.Scrolling;

/// <summary>Scrolls to the object that the content's `IScrollable` names.</summary>
public sealed class UiAutoScroller : Component
{
    [Authored] public ScrollView m_scrollRect;
    [Authored] public bool m_scrollOnEnable = true;

    public void Scroll() => StartCoroutine(ScrollNextFrame());

    /// <summary>
    /// Needs a scroll view with content. LocalPosition is relative to the parent, so the element
    /// should lie directly under that content.
    /// </summary>
    public void ScrollToElement(RectTransform element)
    {
        var (content, size) = (m_scrollRect.Content!.Size, element.Size);
        var at = Vector2.Abs(new(element.LocalPosition.X, element.LocalPosition.Y));
        var target = GetTargetPosition(element, at + size / 2 - element.Pivot * size, content);
        if (m_scrollRect.Horizontal) m_scrollRect.HorizontalPosition = 1 - Maths.Clamp01(target.X / content.X);
        if (m_scrollRect.Vertical) m_scrollRect.VerticalPosition = 1 - Maths.Clamp01(target.Y / content.Y);
    }

    /// <summary>The far edge of objects in the second half of the content, otherwise the near edge.</summary>
    public static Vector2 GetTargetPosition(RectTransform element, Vector2 elementCenterPosition, Vector2 scrollableSize)
    {
        var half = element.Size / 2;
        // In a content 1000 high, an element of height 100 centred at 700 yields 750, and one
        // centred at 300 yields 250.
        return elementCenterPosition + new Vector2(
            elementCenterPosition.X > scrollableSize.X / 2 ? half.X : -half.X,
            elementCenterPosition.Y > scrollableSize.Y / 2 ? half.Y : -half.Y);
    }

    protected override void OnEnabled()
    {
        if (m_scrollOnEnable) Scroll();
    }

    IEnumerator ScrollNextFrame()
    {
        // Content and targets put in place later in the current frame are still found this way.
        yield return null;
        if (m_scrollRect.Content.OrNone()?.Get<IScrollable>()?.GetScrollTarget() is { } target) ScrollToElement(target);
    }
}
