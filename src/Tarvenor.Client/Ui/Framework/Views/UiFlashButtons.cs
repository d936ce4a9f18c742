/*
 * Listens to a click catcher while enabled and flashes each listed animator on every click it
 * reports.
 */
using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Framework.Views;

/// <summary>Flashes the given buttons when the player clicks elsewhere.</summary>
public sealed class UiFlashButtons : Component
{
    [Authored] public ClickCatcher m_clickCatcher;
    [Authored] public Animator[] m_flashAnimatorsWhenTabbed = [];

    /// <summary>
    /// Paired with `OnDisabled`, so that switching the component on again does not subscribe twice.
    /// </summary>
    protected override void OnEnabled() => m_clickCatcher.OnClick += Flash;
    protected override void OnDisabled() => m_clickCatcher.OnClick -= Flash;

    void Flash(PointerEvent e)
    {
        foreach (var animator in m_flashAnimatorsWhenTabbed) animator.Flash();
    }
}
