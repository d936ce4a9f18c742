namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>The stages of the event, followed by the total ranking if there is one.</summary>
public sealed class UiScheduledEventStageTabList : UiScheduledEventTabList
{
    [Authored] public bool m_includeTotalTab;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        int count = Data.ScheduledEventDataProvider.GetStageCount() + (m_includeTotalTab ? 1 : 0);
        ViewModel.SelectedStage = Math.Clamp(ViewModel.SelectedStage, 0, Math.Max(0, count - 1));
        Show(count, ViewModel.SelectedStage);
    }
}
