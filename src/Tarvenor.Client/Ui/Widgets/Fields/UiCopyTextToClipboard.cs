using Tarvenor.Ui.Framework.Formatters;

namespace Tarvenor.Ui.Widgets.Fields;

/// <summary>Copies the text of a label when the player holds the pointer on it. What the label lies on is then not clicked.</summary>
public sealed class UiCopyTextToClipboard : UiAddTextToClipboard, IPointerDown, IPointerUp, IPointerExit
{
    const double START_TIME_INVALID = -1;

    [Authored] public float m_delaySeconds = 1.5f;
    [Authored] public UiTextFormatter? m_textFormatter;
    [Authored] public Text? m_text;
    PointerEvent? m_press;
    double m_startTime = START_TIME_INVALID;

    protected override void OnWake()
    {
        base.OnWake();
        if (Get<Graphic>() is { } label) label.PointerTarget = true;        // by default, texts let the pointer through
    }

    public void OnPointerDown(PointerEvent e) => (m_press, m_startTime) = (e, Time.Now);
    public void OnPointerUp(PointerEvent e) => Cancel();
    public void OnPointerExit(PointerEvent e) => Cancel();
    public void Cancel() => m_startTime = START_TIME_INVALID;

    public string? GetText() =>
        m_textFormatter.OrNone() is not { } formatter ? m_text.OrNone()?.Value
        : formatter.Enabled ? formatter.Text
        : formatter.TextField.Value;

    /// <summary>Once for each press.</summary>
    protected override void OnFrame()
    {
        if (m_startTime < 0 || Time.Now < m_startTime + m_delaySeconds) return;
        m_press!.Pressed = null;
        Cancel();
        AddTextToClipboard(GetText());
    }
}
