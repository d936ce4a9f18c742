namespace Tarvenor.Engine;

/// Which side follows the ratio of a rectangle.
public enum AspectMode
{
    None,
    WidthControlsHeight,
    HeightControlsWidth,
    /// As large as fits into the parent.
    FitInParent,
    /// As small as covers the parent.
    EnvelopeParent,
}
