using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Framework.Formatters;

/// Shows the time that is left as a number with its unit, or as two numbers: "1 : 05 h". It may be set each frame.
public class UiTimeFormatter : UiBehaviour
{
    const long MINUTE = 60, HOUR = 60 * MINUTE, DAY = 24 * HOUR;
    static readonly long s_longest = TimeSpan.MaxValue.Ticks / TimeSpan.TicksPerSecond;

    /// The colon stands in the unit of the first number.
    [Authored] public Text m_valueA, m_unitA;
    [Authored] public Text? m_valueB, m_unitB;
    /// Each pair is used only if both of its styles are there.
    [Authored] public UiStyle? m_valueStyleRegular, m_unitStyleRegular, m_valueStyleHighlight, m_unitStyleHighlight;
    long m_remainingSeconds = -1;

    public bool IsHighlighted { get; private set; }
    public bool HasHighlightedStyle => m_valueStyleHighlight != null && m_unitStyleHighlight != null;
    public bool HasRegularStyle => m_valueStyleRegular != null && m_unitStyleRegular != null;

    public long RemainingSeconds
    {
        get => m_remainingSeconds;
        set => FormatTime(value);
    }

    public void SetHighlighted(bool highlighted)
    {
        IsHighlighted = highlighted;
        if (highlighted && HasHighlightedStyle) SetStyles(m_valueStyleHighlight!, m_unitStyleHighlight!);
        else if (HasRegularStyle) SetStyles(m_valueStyleRegular!, m_unitStyleRegular!);
    }

    public void SetStyles(UiStyle valueStyle, UiStyle unitStyle)
    {
        m_valueA.Skin().SetStyle(valueStyle);
        m_unitA.Skin().SetStyle(unitStyle);
        m_valueB?.Skin().SetStyle(valueStyle);
        m_unitB?.Skin().SetStyle(unitStyle);
    }

    public virtual void FormatTime(long seconds)
    {
        seconds = Math.Clamp(seconds, 0, s_longest);
        if (seconds == m_remainingSeconds) return;
        m_remainingSeconds = seconds;
        switch (seconds)
        {
            case >= DAY: ShowTwo(seconds / DAY, seconds % DAY / HOUR, UiTextTools.GetUnit_Days()); break;
            case >= HOUR: ShowTwo(seconds / HOUR, seconds % HOUR / MINUTE, UiTextTools.GetUnit_Hours()); break;
            case > MINUTE: ShowTwo(seconds / MINUTE, seconds % MINUTE, UiTextTools.GetUnit_Minutes()); break;
            default: ShowOne(seconds, UiTextTools.GetUnit_Seconds()); break;
        }
    }

    protected static void Show(Text? text, string value)
    {
        if (text == null) return;
        text.Value = value;
        text.SceneObject.SetActive(true);
    }

    void ShowTwo(long first, long second, string unit)
    {
        Show(m_valueA, $"{first}");
        Show(m_unitA, ":");
        Show(m_valueB, $"{second:D2}");
        Show(m_unitB, unit);
    }

    /// In the second place if there is one, so that it stands beside the unit of the others.
    void ShowOne(long value, string unit)
    {
        bool hasSecond = m_valueB != null;
        m_valueA.SceneObject.SetActive(!hasSecond);
        m_unitA.SceneObject.SetActive(!hasSecond);
        Show(hasSecond ? m_valueB : m_valueA, $"{value}");
        Show(hasSecond ? m_unitB : m_unitA, unit);
    }
}
