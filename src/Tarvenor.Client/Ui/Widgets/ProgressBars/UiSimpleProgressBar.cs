/*
 * Passes a fraction straight to a bar part, without clamping or converting it.
 */
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Widgets.ProgressBars;

/// A bar and nothing else.
public sealed class UiSimpleProgressBar : Component
{
    [Authored] public BarPart m_bar;

    /// 0..1
    public void SetProgress(float progress) => m_bar.Value = progress;
}
