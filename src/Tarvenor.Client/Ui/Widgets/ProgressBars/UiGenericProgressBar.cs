using Tarvenor.Rules;
using Tarvenor.Services.Logging;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.ProgressBars;

/// <summary>A progress bar with an icon and a value. Timers, health, loads and levels differ only in their configuration.</summary>
public sealed partial class UiGenericProgressBar : UiViewWithoutContext
{
    /// <summary>Lets the bar compute the fraction from its maximum.</summary>
    const float FROM_MAXIMUM = -1;
    const long NO_MAXIMUM = -1;

    [Authored] public BarPart m_bar;
    [Authored] public SceneObject m_highlight;
    [Authored] public UiProgressFormatter m_progressValues;
    [Authored] public UiTextFormatter? m_relativeValue;
    [Authored] public bool m_showUpperLimit = true;

    [Authored] bool m_valuesHidden;

    public long MaxProgress => m_progressValues.m_maximumProgress;
    public void SetMaxValue(long maximum) => m_progressValues.m_maximumProgress = maximum;

    /// <summary>For work that takes time, or a march.</summary>
    /// <param name="done">0..1</param>
    public void ShowWork(long secondsLeft, float done) => SetProgress(secondsLeft, 1 - Maths.Clamp01(done), showAchieved: false);

    /// <param name="remaining">Seconds, or the amount.</param>
    /// <param name="fraction">0..1, or −1: the remaining part of the maximum.</param>
    /// <param name="showAchieved">Shows the achieved amount instead of the remaining one.</param>
    public void SetProgress(long remaining, float fraction, bool showAchieved)
    {
        m_progressValues.m_showUpperLimit = m_showUpperLimit;
        if (fraction == FROM_MAXIMUM)
        {
            if (MaxProgress == NO_MAXIMUM)
            {
                Logger.Error(null, "m_progressValues.m_maximumProgress not set!");
                return;
            }
            fraction = MaxProgress == 0 ? 1 : Share.Of(remaining, MaxProgress);
        }
        if (m_instanceConfig.m_valueType == ValueType.Percent)
        {
            if (m_relativeValue != null) m_relativeValue.Text = UiTextTools.FormatPercentMonsterHp(Maths.Clamp01(fraction) * 100);
        }
        else
        {
            ShowValue(showAchieved ? MaxProgress - remaining : remaining);
        }
        SetBarProgress(fraction);
    }

    public void SetBarProgress(float fraction)
    {
        float filled = Maths.Clamp01(m_instanceConfig.m_reduceMode ? 1 - fraction : fraction);
        m_highlight.SetActive(filled is > 0 and < 1 && !m_instanceConfig.m_hideHighlight);
        m_bar.Value = filled;
    }

    public void HideValues()
    {
        if (m_valuesHidden) return;
        m_relativeValue?.SceneObject.SetActive(false);
        m_progressValues.SceneObject.SetActive(false);
        m_valuesHidden = true;
    }

    public void UnhideValues()
    {
        if (m_valuesHidden) SetValueType(m_instanceConfig.m_valueType);
    }

    /// <summary>For an amount, the formatter expects what is missing; for a time, what is left.</summary>
    void ShowValue(long shown) => m_progressValues.FormatProgress(m_progressValues.m_isTimeProgress ? shown : MaxProgress - shown);
}
