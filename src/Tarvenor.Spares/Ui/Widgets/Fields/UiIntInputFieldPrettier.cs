using System.Globalization;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Fields;

/// <summary>Shows a number as the game writes it, and in plain digits while the player changes it.
/// The number itself is kept here: "1.23M" could not be read back.</summary>
public sealed class UiIntInputFieldPrettier : Component
{
    [Authored] public InputField m_input;
    int m_value, m_valueBefore;
    bool m_editing;

    /// <summary>Raised with true when the player begins to edit, and with the number.</summary>
    public event Action<bool, int>? OnFocusChanged;
    public event Action<int>? OnInputChanged;

    public int GetValue() => m_value;

    /// <param name="forcePretty">Formats the number even while the player edits it.</param>
    public void SetValue(int value, bool forcePretty)
    {
        m_value = value;
        if (forcePretty || !m_editing) PrettyPrint(value);
        else m_input.SetSilently(Plain(value));
    }

    public void PrettyPrint(int value)
    {
        m_input.ContentType = ContentType.Standard;
        m_input.SetSilently(UiTextTools.FormatTroopAmount(value));
    }

    protected override void OnWake()
    {
        m_input.Changed += OnTyped;
        m_input.Ended += OnEnded;
    }

    /// <summary>Before the first key can arrive.</summary>
    protected override void OnFrame()
    {
        if (m_input.Focused && !m_editing) Begin();
    }

    void Begin()
    {
        m_editing = true;
        m_valueBefore = m_value;
        m_input.ContentType = ContentType.IntegerNumber;
        m_input.SetSilently(Plain(m_value));
        m_input.SelectAll();
        OnFocusChanged?.Invoke(true, m_value);
    }

    void OnTyped(string text)
    {
        if (!m_editing || m_input.Cancelled) return;
        m_value = int.TryParse(string.Concat(text.Where(char.IsAsciiDigit)), NumberStyles.None, CultureInfo.InvariantCulture, out int typed) ? typed : 0;
        OnInputChanged?.Invoke(m_value);
    }

    void OnEnded(string text)
    {
        if (!m_editing) return;
        m_editing = false;
        if (m_input.Cancelled) m_value = m_valueBefore;
        PrettyPrint(m_value);
        OnInputChanged?.Invoke(m_value);
        OnFocusChanged?.Invoke(false, m_value);
    }

    static string Plain(int value) => value.ToString(CultureInfo.InvariantCulture);
}
