using Tarvenor.Ui.Widgets.Animations;

namespace Tarvenor.Ui.Widgets.Flights;

/// <summary>The settings of flights to the inventory.</summary>
public sealed class UiItemToInventoryAnimationConfig : Component
{
    [Authored] public UiAnimationConfig m_moveAnimation;
    /// <summary>How long the inventory button is highlighted, in seconds.</summary>
    [Authored] public float m_actionButtonHighlightTime = 1;
    /// <summary>The start of the highlight in seconds after the end of the flight; negative for before.</summary>
    [Authored] public float m_actionButtonHighlightDelay = -0.2f;
}
