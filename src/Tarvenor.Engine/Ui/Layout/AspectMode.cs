namespace Tarvenor.Engine;

/// The side that is calculated from the aspect ratio.
public enum AspectMode
{
    None,
    WidthControlsHeight,
    HeightControlsWidth,
    /// The largest size that fits into the parent.
    FitInParent,
    /// The smallest size that covers the parent.
    EnvelopeParent,
}
