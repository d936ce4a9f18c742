using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Widgets.ProgressBars;

/// A progress bar without texts and icon.
public sealed class UiSimpleProgressBar : Component
{
    [Authored] public BarPart m_bar;

    /// 0..1
    public void SetProgress(float progress) => m_bar.Value = progress;
}
