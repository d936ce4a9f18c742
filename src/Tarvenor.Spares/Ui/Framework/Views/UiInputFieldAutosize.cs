namespace Tarvenor.Ui.Framework.Views;

/// <summary>Mirrors an input field's text in a hidden text, so that a layout can follow its size.</summary>
public sealed class UiInputFieldAutosize : Component
{
    [Authored] public InputField? m_inputField;
    [Authored] public Text m_text;

    InputField? m_currentInputField;

    public void SetInputField(InputField? inputField)
    {
        if (inputField == m_currentInputField) return;
        if (m_currentInputField != null) m_currentInputField.Changed -= Show;
        m_currentInputField = inputField;
        if (inputField == null) return;
        inputField.Changed += Show;
        Show(inputField.Text);
    }

    protected override void OnFirstFrame() => SetInputField(m_inputField);
    protected override void OnDestroyed() => SetInputField(null);

    void Show(string text) => m_text.Value = text;
}
