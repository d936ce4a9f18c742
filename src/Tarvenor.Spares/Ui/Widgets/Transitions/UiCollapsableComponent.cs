/*
 * Shows one of two groups and hides the other: each button calls Show with its own flag, which
 * activates the groups in opposition.
 */
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Widgets.Transitions;

/// <summary>Switches between a collapsed and an expanded version of a group.</summary>
public sealed class UiCollapsableComponent : Component
{
    [Authored] public SceneObject m_groupCollapsed, m_groupUncollapsed;
    [Authored] public UiButton m_collapseButton, m_uncollapseButton;

    protected override void OnFirstFrame()
    {
        // Only sets the callbacks; until the first click both groups keep the active state that
        // they already have.
        m_collapseButton.SetClickCallback(_ => Show(collapsed: true));
        m_uncollapseButton.SetClickCallback(_ => Show(collapsed: false));
    }

    protected override void OnDestroyed()
    {
        m_collapseButton.SetClickCallback(null);
        m_uncollapseButton.SetClickCallback(null);
    }

    bool Show(bool collapsed)
    {
        m_groupCollapsed.SetActive(collapsed);
        m_groupUncollapsed.SetActive(!collapsed);
        return true;
    }
}
