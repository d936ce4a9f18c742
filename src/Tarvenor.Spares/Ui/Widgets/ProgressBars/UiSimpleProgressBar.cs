using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Widgets.ProgressBars;

/// <summary>A progress bar without texts and icon.</summary>
public sealed class UiSimpleProgressBar : Component
{
    [Authored] public BarPart m_bar;

    /// <summary>0..1</summary>
    public void SetProgress(float progress) => m_bar.Value = progress;
}
