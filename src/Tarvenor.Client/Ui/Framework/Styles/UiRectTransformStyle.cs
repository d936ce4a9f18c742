/*
 * Writes position, size, pivot and edge offsets to the rectangle of an object. Values are set per
 * axis and inherited per axis, while the rectangle takes them as pairs; `Changes` joins the two
 * halves and fills an unset one from the rectangle's present value.
 */
namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Anchors, position and size of a rectangle.</summary>
public class UiRectTransformStyle : UiStyle
{
    public float? AnchoredPositionX { get => field ?? Inherited?.AnchoredPositionX; init; }
    public float? AnchoredPositionY { get => field ?? Inherited?.AnchoredPositionY; init; }
    public float? SizeDeltaX { get => field ?? Inherited?.SizeDeltaX; init; }
    public float? SizeDeltaY { get => field ?? Inherited?.SizeDeltaY; init; }
    public float? PivotX { get => field ?? Inherited?.PivotX; init; }
    public float? PivotY { get => field ?? Inherited?.PivotY; init; }
    /// <summary>Like a rectangle's own offsets, all four edges count upwards and to the right.</summary>
    public float? Top { get => field ?? Inherited?.Top; init; }
    /// <summary>
    /// An inset of 16 on all sides is Left 16, Bottom 16, Right -16 and Top -16.
    /// </summary>
    public float? Bottom { get => field ?? Inherited?.Bottom; init; }
    public float? Left { get => field ?? Inherited?.Left; init; }
    public float? Right { get => field ?? Inherited?.Right; init; }

    UiRectTransformStyle? Inherited => ParentStyle<UiRectTransformStyle>();

    public override void ApplyToGameObject(SceneObject target)
    {
        if (target.Rect is not { } rect) return;
        if (Changes(rect.AnchoredPosition, AnchoredPositionX, AnchoredPositionY) is { } position) rect.AnchoredPosition = position;
        if (Changes(rect.SizeDelta, SizeDeltaX, SizeDeltaY) is { } size) rect.SizeDelta = size;
        if (Changes(rect.Pivot, PivotX, PivotY) is { } pivot) rect.Pivot = pivot;
        // The offsets come last, and their unset halves are read from the rectangle as the lines
        // above have left it.
        if (Changes(rect.OffsetMin, Left, Bottom) is { } min) rect.OffsetMin = min;
        if (Changes(rect.OffsetMax, Right, Top) is { } max) rect.OffsetMax = max;
    }

    /// <summary>
    /// Null if neither axis is set, so that the caller skips the assignment. With (10, 20) present,
    /// x = 5 and y = null give (5, 20).
    /// </summary>
    static Vector2? Changes(Vector2 present, float? x, float? y) => x == null && y == null ? null : new(x ?? present.X, y ?? present.Y);
}
