using Tarvenor.Ui.Widgets.Animations;

namespace Tarvenor.Ui.Widgets.Flights;

/// How goods come or go, and what that does to both ends of their way.
public sealed class UiResourceAnimationConfig : Component
{
    [Authored] public UiAnimationConfig m_movement;
    [Authored] public UiAnimationConfig m_sourceHighlight, m_targetHighlight;
    [Authored] public UiAnimationConfig? m_sourceHighlightText, m_targetHighlightText;
    /// After the end of the flight.
    [Authored] public float m_targetHighlightOffsetSeconds;
}
