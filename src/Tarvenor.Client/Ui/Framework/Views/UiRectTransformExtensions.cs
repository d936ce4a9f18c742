namespace Tarvenor.Ui.Framework.Views;

/// Width and height of rectangles alone.
public static partial class UiRectTransformExtensions
{
    public static float GetWidth(this RectTransform rect) => rect.Size.X;
    public static float GetHeight(this RectTransform rect) => rect.Size.Y;
    public static void SetWidth(this RectTransform rect, float width) => rect.SetSize(new(width, rect.Size.Y));
    public static void SetHeight(this RectTransform rect, float height) => rect.SetSize(new(rect.Size.X, height));
}
