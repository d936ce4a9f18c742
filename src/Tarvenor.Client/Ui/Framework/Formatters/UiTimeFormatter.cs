using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Framework.Formatters;

/// <summary>Shows a remaining time, such as "1h 5m". Cheap enough to be set in each frame.</summary>
public class UiTimeFormatter : UiBehaviour
{
    /// <summary>Holds the whole time.</summary>
    [Authored] public Text m_valueA;
    /// <summary>Used by subclasses that also show amounts; hidden while a time is shown.</summary>
    [Authored] public Text? m_unitA, m_valueB, m_unitB;
    /// <summary>Each pair of styles is only used if both are set.</summary>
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
        m_unitA?.Skin().SetStyle(unitStyle);
        m_valueB?.Skin().SetStyle(valueStyle);
        m_unitB?.Skin().SetStyle(unitStyle);
    }

    public virtual void FormatTime(long seconds)
    {
        seconds = Math.Clamp(seconds, 0, uint.MaxValue);
        if (seconds == m_remainingSeconds) return;
        m_remainingSeconds = seconds;
        Show(m_valueA, UiTextTools.FormatRemainingTime(seconds, twoParts: true));
        m_unitA?.SceneObject.SetActive(false);
        m_valueB?.SceneObject.SetActive(false);
        m_unitB?.SceneObject.SetActive(false);
    }

    /// <summary>Must be called when something else is written into the texts.</summary>
    protected void ForgetTime() => m_remainingSeconds = -1;

    protected static void Show(Text? text, string value)
    {
        if (text == null) return;
        text.Value = value;
        text.SceneObject.SetActive(true);
    }
}
