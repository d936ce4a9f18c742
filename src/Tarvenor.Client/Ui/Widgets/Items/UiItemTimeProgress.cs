using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Widgets.ProgressBars;

namespace Tarvenor.Ui.Widgets.Items;

/// <summary>Shows the remaining time of an active item.</summary>
public sealed class UiItemTimeProgress : Component
{
    [Authored] public UiProgressBar m_progress;
    /// <summary>May be placed apart from the bar.</summary>
    [Authored] public UiTimeFormatter m_timeFormatter;

    public void SetActive(bool active)
    {
        SceneObject.SetActive(active);
        m_timeFormatter.SceneObject.SetActive(active);
    }

    /// <param name="fraction">0..1</param>
    public void SetProgress(int remainingSeconds, float fraction)
    {
        m_timeFormatter.FormatTime(remainingSeconds);
        m_progress.SetFillAmount(fraction);
    }
}
