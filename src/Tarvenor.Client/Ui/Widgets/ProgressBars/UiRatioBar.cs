using Tarvenor.Core;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.ProgressBars;

/// <summary>Shows the parts of a whole as segments side by side.</summary>
public sealed class UiRatioBar : Component
{
    /// <summary>In their order from the left.</summary>
    [Authored] public RectTransform[] m_fills = [];
    /// <summary>Either one for each share, or none.</summary>
    [Authored] public Text[] m_optionalPercentageNumbers = [];

    /// <param name="ratios">0..1 each, 1 together.</param>
    public void Set(float[] ratios, int[] counts)
    {
        float sum = 0;
        for (int i = 0; i < m_fills.Length; i++)
        {
            var fill = m_fills[i];
            fill.AnchorMin = fill.AnchorMin with { X = sum };
            sum += ratios[i];
            fill.AnchorMax = fill.AnchorMax with { X = sum };
            fill.SceneObject.SetActive(ratios[i] > float.Epsilon);
        }
        if (m_optionalPercentageNumbers.Length != m_fills.Length) return;
        for (int i = 0; i < m_fills.Length; i++)
            m_optionalPercentageNumbers[i].Value = StringFormat.Format("{0} ({1})", UiTextTools.FormatTroopAmount(counts[i]),
                UiTextTools.FormatPercent(Maths.Round(ratios[i] * 100)));
    }
}
