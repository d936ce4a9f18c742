using Tarvenor.Ui.Widgets.Animations;

namespace Tarvenor.Ui.Widgets.Flights;

/// How things fly to the inventory, and its button answers.
public sealed class UiItemToInventoryAnimationConfig : Component
{
    [Authored] public UiAnimationConfig m_moveAnimation;
    /// Seconds for which the button shines.
    [Authored] public float m_actionButtonHighlightTime = 1;
    /// Seconds after the end of the flight.
    [Authored] public float m_actionButtonHighlightDelay = -0.2f;
}
