/*
 * Gives a parsed text to the text field and its links to the clickable text, and once awake
 * dispatches the action and parameters of each clicked link through the signal.
 */
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Links;

/// <summary>Shows a text with clickable links.</summary>
public sealed class UiLinkTextFormatter : UiView
{
    [Authored] public Text m_textField;
    [Authored] public UiClickableText m_clickableText;

    [Inject] public UiTextLinkActionSignal ActionSignal { get; set; }

    public void Show(LinkText text)
    {
        m_textField.Value = text.Text;
        m_clickableText.SetLinks(text.Links);
    }

    protected override void OnWake()
    {
        base.OnWake();
        m_clickableText.OnTextLinkClicked += link => ActionSignal.Dispatch(link.ActionId, link.Parameters);
    }
}
