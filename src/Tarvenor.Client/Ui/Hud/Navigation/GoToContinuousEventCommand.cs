/*
 * Checks an event against the running ones at the moment of the command, then opens its details or
 * falls back to the event list.
 */
using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Ui.Data.Events;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Navigation;

/// <summary>Opens an event, or the list of events if it has ended.</summary>
public sealed class GoToContinuousEventCommand : Command
{
    /// <summary>
    /// The 3 is a starting capacity, not a limit.
    /// </summary>
    readonly List<ContinuousEventIdentifier> m_runningEvents = new(3);

    [Inject] public ContinuousEventIdentifier Id { get; set; }
    [Inject] public IContinuousEventsDataProvider EventsDataProvider { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }

    public override void Execute()
    {
        EventsDataProvider.GetRunningEvents(m_runningEvents);
        if (!m_runningEvents.Contains(Id))
        {
            DialogType.Affairs.OpenDialog(new AffairsContext(AffairsSubscreen.Events), closeOthers: true);
            return;
        }
        // The dialog is opened without a context, so the event has to be selected beforehand.
        SelectionModel.SelectedEvent = Id;
        DialogType.EventDetails.OpenDialog(closeOthers: true);
    }
}
