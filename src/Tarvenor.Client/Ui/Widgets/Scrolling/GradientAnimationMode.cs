namespace Tarvenor.Ui.Widgets.Scrolling;

/// <summary>How an edge gradient appears and disappears.</summary>
public enum GradientAnimationMode
{
    Invalid = -1,
    /// <summary>Fades in as soon as the content is scrolled away from the edge.</summary>
    FadeInstant = 0,
    /// <summary>The alpha grows with the amount of content beyond the edge.</summary>
    FadeDistance = 1,
    /// <summary>Appears and disappears without fading.</summary>
    InstantVisibility = 2,
}
