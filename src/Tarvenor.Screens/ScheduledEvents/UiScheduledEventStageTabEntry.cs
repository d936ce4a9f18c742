/*
 * Draws the tab of the stage whose number is its Index; the index after the last stage is the
 * total ranking, so with 3 stages tab 3 gets that caption.
 */
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>The tab of a stage, or of the total ranking.</summary>
public sealed class UiScheduledEventStageTabEntry : UiScheduledEventTabEntry
{
    protected override string GetCaption() => Index == Data.ScheduledEventDataProvider.GetStageCount()
        ? UiTextTools.Localize("base.ui.TOTAL") : Data.ScheduledEventDataProvider.GetLocalizedStageTabText(Index);

    protected override bool IsMarked() => Index == Data.ScheduledEventDataProvider.GetCurrentStageIndex();
    protected override void Choose() => ViewModel.SelectedStage = Index;
}
