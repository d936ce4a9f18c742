using Tarvenor.Ui.Widgets.Animations;

namespace Tarvenor.Ui.Widgets.Flights;

/// <summary>The settings of flights of resources, and of the highlights at both ends.</summary>
public sealed class UiResourceAnimationConfig : Component
{
    [Authored] public UiAnimationConfig m_movement;
    [Authored] public UiAnimationConfig m_sourceHighlight, m_targetHighlight;
    [Authored] public UiAnimationConfig? m_sourceHighlightText, m_targetHighlightText;
    /// <summary>The start of the target's highlight, in seconds after the end of the flight.</summary>
    [Authored] public float m_targetHighlightOffsetSeconds;
}
