using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>The buttons that lead to the deeds that earn points in the selected stage.</summary>
public sealed class UiScheduledEventActionButtonList : UiScheduledEventList
{
    /// <summary>Returns the distinct buttons in the order of their values.</summary>
    public static List<UiScheduledEventStageActionButtonType> GetButtons(IEnumerable<UiGameEventTriggerActionType> deeds) =>
        [.. deeds.Select(UiEnumHelper.MapToButtonType).Where(type => type != UiScheduledEventStageActionButtonType.Invalid).Distinct().Order()];

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (ViewModel.SelectedStage < 0) return;
        BeginRefill();
        foreach (var type in GetButtons(Data.ScheduledEventDataProvider.GetStageTriggerActions(ViewModel.SelectedStage) ?? []))
            ((UiScheduledEventActionButtonEntry)AddEntry()).ActionButtonType = type;
        EndRefill();
    }
}
