using System.Globalization;

namespace Tarvenor.Ui.Screens.Locators;

/// <summary>Shows a number that is set in every frame, and makes a new text only when it has changed.</summary>
public sealed class UiWorldMapLocator : Component
{
    [Authored] public Text m_text;

    int? m_currentValue;

    public void SetValue(int value)
    {
        if (value == m_currentValue) return;
        m_currentValue = value;
        m_text.Value = value.ToString(CultureInfo.CurrentCulture);
    }
}
