/*
 * FormatProgress takes what is still missing and either passes it on as a time or writes the
 * amount reached, optionally followed by the maximum.
 */
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Framework.Formatters;

/// <summary>Shows progress as the remaining time, or as an amount: "750 / 1,000".</summary>
public sealed class UiProgressFormatter : UiTimeFormatter
{
    const string LOAD_SEPARATOR = " / ";

    [Authored] public bool m_showUpperLimit = true;
    [Authored] public bool m_isTimeProgress = true;
    /// <summary>Must be set before the first call of `FormatProgress`.</summary>
    [Authored] public long m_maximumProgress = -1;

    public void FormatProgress(long remainingProgress)
    {
        if (m_isTimeProgress)
        {
            FormatTime(remainingProgress);
            return;
        }
        ForgetTime();
        // Converts the missing amount into the amount reached: with a maximum of 1,000 and 250
        // remaining it writes 750.
        m_valueA.Value = UiTextTools.FormatResourceValue(m_maximumProgress - remainingProgress);
        m_unitA?.Value = LOAD_SEPARATOR;
        // The separator belongs to the upper limit, so both are shown or hidden together.
        m_unitA?.SceneObject.SetActive(m_showUpperLimit);
        if (m_showUpperLimit)
        {
            Show(m_valueB, UiTextTools.FormatResourceValue(m_maximumProgress));
            Show(m_unitB, "");
        }
        else
        {
            m_valueB?.SceneObject.SetActive(false);
            m_unitB?.SceneObject.SetActive(false);
        }
    }

    /// <summary>
    /// Shows the amount and, if the limit is wanted, its separator again without rewriting their
    /// texts; time displays are left untouched.
    /// </summary>
    public void ResetVisibility()
    {
        if (m_isTimeProgress) return;
        m_valueA.SceneObject.SetActive(true);
        m_unitA?.SceneObject.SetActive(m_showUpperLimit);
    }
}
