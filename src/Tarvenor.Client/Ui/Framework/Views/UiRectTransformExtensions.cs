/*
 * Shorthands for resizing, repivoting and placing a `RectTransform` without building vectors at
 * the call. The size setters all end in the `SetSize` that takes a vector, and the four corner
 * setters all end in `PutCorner`. Nothing is stored here, so each call works from the rectangle's
 * values of that moment.
 */
namespace Tarvenor.Ui.Framework.Views;

/// <summary>Sets single dimensions and positions of rectangles. Size changes keep the pivot in place.</summary>
public static class UiRectTransformExtensions
{
    public static Vector2 GetSize(this RectTransform rect) => rect.Size;
    public static float GetWidth(this RectTransform rect) => rect.Size.X;
    public static float GetHeight(this RectTransform rect) => rect.Size.Y;
    public static void SetSize(this RectTransform rect, float width, float height) => rect.SetSize(new(width, height));
    /// <summary>
    /// The other dimension is read back from `Size` and written again unchanged.
    /// </summary>
    public static void SetWidth(this RectTransform rect, float width) => rect.SetSize(width, rect.Size.Y);
    public static void SetHeight(this RectTransform rect, float height) => rect.SetSize(rect.Size.X, height);
    public static void SetDefaultScale(this RectTransform rect) => rect.LocalScale = Vector3.One;

    public static void SetPivotX(this RectTransform rect, float pivot) => rect.Pivot = rect.Pivot with { X = pivot };
    public static void SetPivotY(this RectTransform rect, float pivot) => rect.Pivot = rect.Pivot with { Y = pivot };
    public static void SetAnchoredPosition(this RectTransform rect, float x, float y) => rect.AnchoredPosition = new(x, y);
    public static void SetPivotAndAnchors(this RectTransform rect, float x, float y) =>
        rect.Hang(new(x, y), new(x, y), new(x, y), rect.AnchoredPosition, rect.SizeDelta);

    /// <summary>These methods move a corner to a point in the parent's space.</summary>
    public static void SetLeftBottomPosition(this RectTransform rect, float x, float y) => rect.PutCorner(Vector2.Zero, new(x, y));
    public static void SetLeftTopPosition(this RectTransform rect, float x, float y) => rect.PutCorner(Vector2.UnitY, new(x, y));
    public static void SetRightBottomPosition(this RectTransform rect, float x, float y) => rect.PutCorner(Vector2.UnitX, new(x, y));
    public static void SetRightTopPosition(this RectTransform rect, float x, float y) => rect.PutCorner(Vector2.One, new(x, y));

    /// <summary>
    /// The pivot lies `(Pivot - corner) * Size` away from the corner, so this offset is added to
    /// the wanted point. With pivot (0.5, 0.5), size 100 x 40 and the left bottom corner at (10,
    /// 20), the local position becomes (60, 40). Set size and pivot first, because later changes
    /// are not followed.
    /// </summary>
    static void PutCorner(this RectTransform rect, Vector2 corner, Vector2 point) =>
        rect.LocalPosition = new(point + (rect.Pivot - corner) * rect.Size, rect.LocalPosition.Z);
}
