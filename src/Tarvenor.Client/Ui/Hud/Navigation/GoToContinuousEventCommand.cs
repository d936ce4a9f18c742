using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Ui.Data.Events;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Navigation;

/// Opens an event, or the list of events if it has ended.
public sealed class GoToContinuousEventCommand : Command
{
    readonly List<ContinuousEventIdentifier> m_runningEvents = new(3);

    [Inject] public ContinuousEventIdentifier Id { get; set; }
    [Inject] public IContinuousEventsDataProvider EventsDataProvider { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }

    public override void Execute()
    {
        EventsDataProvider.GetRunningEvents(m_runningEvents);
        bool isRunning = m_runningEvents.Contains(Id);
        if (isRunning) SelectionModel.SelectedEvent = Id;
        else SelectionModel.SelectedAffairsSubscreen = AffairsSubscreen.Events;
        (isRunning ? DialogType.EventDetails : DialogType.Affairs).OpenDialog(closeOthers: true);
    }
}
