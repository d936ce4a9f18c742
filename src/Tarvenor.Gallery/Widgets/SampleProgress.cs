/*
 * Passes the authored values to the bar on the same object once, in the first frame, so later
 * changes to the fields do not reach it.
 */
using Tarvenor.Ui.Widgets.ProgressBars;

namespace Tarvenor.Gallery.Widgets;

/// <summary>Sets a bar to one state.</summary>
sealed class SampleProgress : Component
{
    [Authored] public long Remaining, Maximum;
    [Authored] public UiGenericProgressBar.Color? Color;

    protected override void OnFirstFrame()
    {
        var bar = Get<UiGenericProgressBar>()!;
        // Without a colour the bar keeps its own colour and also its own value type.
        if (Color is { } color)
        {
            bar.SetColor(color);
            bar.SetValueType(UiGenericProgressBar.ValueType.Percent);
        }
        bar.SetMaxValue(Maximum);
        bar.SetProgress(Remaining, -1, showAchieved: false);
    }
}
