namespace Tarvenor.Ui.Widgets.Scrolling;

/// How the shade on an edge comes and goes.
public enum GradientAnimationMode
{
    Invalid = -1,
    /// Fades as soon as the content leaves its end.
    FadeInstant = 0,
    /// The more lies beyond the edge, the darker.
    FadeDistance = 1,
    /// Is there or not.
    InstantVisibility = 2,
}
