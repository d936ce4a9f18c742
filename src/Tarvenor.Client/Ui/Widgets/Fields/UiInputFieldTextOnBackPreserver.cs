namespace Tarvenor.Ui.Widgets.Fields;

/// <summary>Keeps what the player has typed when he leaves the field with the way back. Without it, that would take the words away.</summary>
public sealed class UiInputFieldTextOnBackPreserver : Component
{
    InputField m_inputField = null!;
    string? m_typed;

    protected override void OnFirstFrame()
    {
        m_inputField = Get<InputField>()!;
        m_inputField.Changed += text =>
        {
            if (m_inputField.Focused && !m_inputField.Cancelled) m_typed = text;
        };
        m_inputField.Ended += _ =>
        {
            string? typed = m_typed;
            m_typed = null;
            if (m_inputField.Cancelled && typed != null) m_inputField.Text = typed;
        };
    }
}
