/*
 * Hands clicks to the toggle only while enabled; unsubscribing on disable keeps repeated enabling
 * from toggling several times per click.
 */
namespace Tarvenor.Ui.Framework.Views;

/// <summary>Passes its clicks on to a toggle.</summary>
public sealed class ClickCatcherToggleInvoke : ClickCatcher
{
    [Authored] public Toggle? m_toggle;

    protected override void OnEnabled()
    {
        if (m_toggle != null) OnClick += m_toggle.OnPointerClick;
    }

    protected override void OnDisabled()
    {
        if (m_toggle != null) OnClick -= m_toggle.OnPointerClick;
    }
}
