/*
 * Builds rectangles tagged with an item, converts them from world to screen space and tests clicks
 * against them. A click must be in the same space as the bounds it is tested with.
 */
using Tarvenor.Core;

namespace Tarvenor.Ui.Framework.Views;

/// <summary>Creates clickable rectangles, and tests clicks against them.</summary>
public static class ClickCatcherMixins
{
    /// <summary>
    /// Position is the centre: (10, 10) with size (4, 2) gives the corners (8, 9) and (12, 11).
    /// </summary>
    public static RectangularBounds<T> CreateRectangularBounds<T>(this IClickCatcher catcher, Vector2 position, Vector2 size, T item) =>
        new(position - size / 2, position + size / 2, item);

    /// <summary>World-space bounds of the rectangle's size, centred on its pivot.</summary>
    public static RectangularBounds<T> CreateRectangularBounds<T>(this IClickCatcher catcher, RectTransform targetRect, T item) =>
        catcher.CreateRectangularBounds(targetRect.Position.AsVector2(), targetRect.Size * targetRect.WorldScale.AsVector2(), item);

    /// <summary>
    /// Both corners are projected at the same depth, `targetZ`. The constructor of
    /// `RectangularBounds` sorts them again, so the result stays ordered even if the projection
    /// swaps them.
    /// </summary>
    public static RectangularBounds<T> WorldToScreenBounds<T>(this IClickCatcher catcher, RectangularBounds<T> bounds, float targetZ, Camera uiCamera) => new(
        uiCamera.WorldToScreenResolutionInvariant(new(bounds.m_bottomLeft, targetZ)).AsVector2(),
        uiCamera.WorldToScreenResolutionInvariant(new(bounds.m_topRight, targetZ)).AsVector2(),
        bounds.m_item);

    /// <summary>The edges count as inside.</summary>
    public static bool IsClickInsideBounds<T>(this IClickCatcher catcher, Vector2 click, RectangularBounds<T> bounds) =>
        click == Vector2.Clamp(click, bounds.m_bottomLeft, bounds.m_topRight);
}
