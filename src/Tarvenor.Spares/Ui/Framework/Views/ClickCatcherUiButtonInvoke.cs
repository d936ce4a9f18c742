namespace Tarvenor.Ui.Framework.Views;

/// <summary>Passes its clicks on to a button, as if that had been clicked itself.</summary>
public sealed class ClickCatcherUiButtonInvoke : ClickCatcher
{
    [Authored] public Button? m_uiButton;

    protected override void OnWake()
    {
        if (m_uiButton != null) OnClick += m_uiButton.OnPointerClick;
    }
}
