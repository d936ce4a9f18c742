using Tarvenor.Ui.Widgets.Animations;

namespace Tarvenor.Ui.Widgets.Flights;

/// The settings of flights to the inventory.
public sealed class UiItemToInventoryAnimationConfig : Component
{
    [Authored] public UiAnimationConfig m_moveAnimation;
    /// How long the inventory button is highlighted, in seconds.
    [Authored] public float m_actionButtonHighlightTime = 1;
    /// The start of the highlight in seconds after the end of the flight; negative for before.
    [Authored] public float m_actionButtonHighlightDelay = -0.2f;
}
