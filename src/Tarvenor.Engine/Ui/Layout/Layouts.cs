namespace Tarvenor.Engine;

/// Brings rectangles to their sizes and places.
public static class Layouts
{
    public static void MarkDirty(RectTransform rect) { }
    internal static void SizeChanged(RectTransform rect) { }
    internal static void Complete() { }
}
