using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// What the event's screen shows when it opens. The defaults keep the last selection.
public sealed class ScheduledEventContext : IDialogContext
{
    public ScheduledEventTabType m_tabToShow;
    /// From 0; the number of stages stands for the total ranking.
    public int m_stageToShow = -1;
    public int m_leagueToShow = -1;
    /// The start of a past run, for the history.
    public long m_historyStartTimeToShow;
}
