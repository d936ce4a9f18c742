namespace Tarvenor.Ui.Framework.Views;

/// <summary>Limits the number of lines that can be typed or pasted.</summary>
public sealed class UiInputFieldLineLimit : Component
{
    /// <summary>Below 1 there is no limit.</summary>
    [Authored] public int m_lineLimit;
    [Authored] public InputField m_input;

    protected override void OnFirstFrame() => m_input.Changed += Cut;
    protected override void OnDestroyed() => m_input.Changed -= Cut;

    /// <summary>A line break at the very beginning does not count.</summary>
    void Cut(string text)
    {
        if (m_lineLimit < 1) return;
        int end = 0;
        for (int line = 0; line < m_lineLimit; line++)
        {
            end = end + 1 < text.Length ? text.IndexOf('\n', end + 1) : -1;
            if (end < 0) return;
        }
        m_input.Text = text[..end];
    }
}
