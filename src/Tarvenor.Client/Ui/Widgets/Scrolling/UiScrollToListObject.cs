/*
 * Brings an object in a scroll view into line with the view, at once or in a glide. ScrollTo with
 * a target waits a frame and calls ScrollNow, which measures view, content and target in world
 * space and turns the offset into a normalized position. ScrollTo with a vector then stops the
 * running glide and either jumps or starts Glide, which moves between the stored start and target
 * positions.
 */
using System.Collections;
using Tarvenor.Core;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Scrolling;

/// <summary>Scrolls smoothly to an object in a scroll view.</summary>
public sealed class UiScrollToListObject : UiBehaviour
{
    /// <summary>
    /// The numbers matter: GetAlignedRectPosition halves them to get a share of the width, so Left
    /// is 0, Center 0.5 and Right 1.
    /// </summary>
    public enum HorizontalAlignment
    {
        Left = 0,
        Center = 1,
        Right = 2,
    }

    public enum VerticalAlignment
    {
        Top = 0,
        Center = 1,
        Bottom = 2,
    }

    const float ARRIVED = 0.999f;

    static readonly Vector3[] s_corners = new Vector3[4];

    [Authored] public ScrollView m_scrollRect;
    /// <summary>Does not scroll if the object is fully visible.</summary>
    [Authored] public bool m_onlyIfNotInView;
    /// <summary>The fraction of the remaining distance covered per sixtieth of a second; 0 jumps.</summary>
    [Authored] public float m_speed = 0.1f;
    [Authored] public HorizontalAlignment m_horizontalAlignment = HorizontalAlignment.Center;
    [Authored] public VerticalAlignment m_verticalAlignment = VerticalAlignment.Center;

    readonly LowPassFilter m_filter = new(0, 0);
    Vector2 m_currentPosition, m_targetPosition;
    Routine? m_scrolling;

    public ScrollView ScrollRect => m_scrollRect;

    /// <summary>After the next frame, so that a list may still be filled.</summary>
    public void ScrollTo(RectTransform target) => StartCoroutine(ScrollToNextFrame(target));

    public void ScrollNow(RectTransform target)
    {
        if (!target.Exists() || m_scrollRect.Content.OrNone() is not { } content) return;
        // Pending layout must be done first, or the corners would be those of the old arrangement.
        Layouts.CompleteNow();
        var (viewMin, viewMax) = GetWorldSpaceCoords(m_scrollRect.SceneObject.Rect!);
        var (contentMin, contentMax) = GetWorldSpaceCoords(content);
        var (min, max) = GetWorldSpaceCoords(target);
        if (m_onlyIfNotInView && Contains(viewMin, viewMax, min, max)) return;
        // The way separates the two aligned points, and hidden is how far the content can travel.
        // With 200 units hidden and a target 50 above the view's aligned point, a vertical
        // position of 0.5 becomes 0.5 + 50 / 200 = 0.75.
        var way = GetAlignedRectPosition(min, max) - GetAlignedRectPosition(viewMin, viewMax);
        var hidden = contentMax - contentMin - (viewMax - viewMin);
        ScrollTo(new Vector2(
            Maths.Clamp01(m_scrollRect.HorizontalPosition + Part(way.X, hidden.X)),
            Maths.Clamp01(m_scrollRect.VerticalPosition + Part(way.Y, hidden.Y))));
    }

    /// <param name="normalizedPosition">The position on the axis that the view scrolls.</param>
    public void ScrollTo(float normalizedPosition)
    {
        var position = m_scrollRect.NormalizedPosition;
        if (m_scrollRect.Horizontal) ScrollTo(position with { X = normalizedPosition });
        else if (m_scrollRect.Vertical) ScrollTo(position with { Y = normalizedPosition });
    }

    public void ScrollTo(Vector2 normalizedPosition)
    {
        m_targetPosition = normalizedPosition;
        m_currentPosition = m_scrollRect.NormalizedPosition;
        // Two glides at once would both write the position.
        StopCoroutine(m_scrolling);
        if (m_speed <= 0)
        {
            ApplyPosition(normalizedPosition);
            return;
        }
        m_filter.Set(0);
        (m_filter.TargetValue, m_filter.Speed) = (1, m_speed);
        m_scrolling = StartCoroutine(Glide());
    }

    public void ApplyPosition(Vector2 position)
    {
        if (m_scrollRect.Horizontal) m_scrollRect.HorizontalPosition = position.X;
        if (m_scrollRect.Vertical) m_scrollRect.VerticalPosition = position.Y;
    }

    /// <summary>The point of a rectangle that is aligned with the same point of another one.</summary>
    public Vector2 GetAlignedRectPosition(Vector2 rectMin, Vector2 rectMax) => new(
        Maths.LerpFree(rectMin.X, rectMax.X, (int)m_horizontalAlignment / 2f),
        Maths.LerpFree(rectMax.Y, rectMin.Y, (int)m_verticalAlignment / 2f));

    /// <summary>Edges count as inside.</summary>
    public static bool Contains(Vector2 scrollRectMin, Vector2 scrollRectMax, Vector2 rectMin, Vector2 rectMax) =>
        rectMin.X >= scrollRectMin.X && rectMin.Y >= scrollRectMin.Y && rectMax.X <= scrollRectMax.X && rectMax.Y <= scrollRectMax.Y;

    IEnumerator Glide()
    {
        // The filter only approaches 1, so the loop ends at 0.999 and the exact target is set
        // after it.
        while (m_filter.CurrentValue < ARRIVED)
        {
            yield return null;
            m_filter.Process();
            ApplyPosition(Vector2.Lerp(m_currentPosition, m_targetPosition, m_filter.CurrentValue));
        }
        ApplyPosition(m_targetPosition);
    }

    IEnumerator ScrollToNextFrame(RectTransform target)
    {
        yield return null;
        ScrollNow(target);
    }

    /// <summary>
    /// Both lengths are in world units, so the canvas scale cancels out. Content that fits the view
    /// gives 0, which adds nothing to the position.
    /// </summary>
    static float Part(float way, float hidden) => hidden > 0 ? way / hidden : 0;

    static (Vector2 Min, Vector2 Max) GetWorldSpaceCoords(RectTransform source)
    {
        // The array is shared, so the corners are copied out before the next call overwrites them.
        // Corner 0 is taken as the minimum and corner 2 as the maximum.
        source.WorldCorners(s_corners);
        return (new(s_corners[0].X, s_corners[0].Y), new(s_corners[2].X, s_corners[2].Y));
    }
}
