namespace Tarvenor.Ui.Widgets.Scrolling;

/// How an edge gradient appears and disappears.
public enum GradientAnimationMode
{
    Invalid = -1,
    /// Fades in as soon as the content is scrolled away from the edge.
    FadeInstant = 0,
    /// The alpha grows with the amount of content beyond the edge.
    FadeDistance = 1,
    /// Appears and disappears without fading.
    InstantVisibility = 2,
}
