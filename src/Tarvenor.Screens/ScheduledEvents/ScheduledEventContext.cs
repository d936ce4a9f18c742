using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>Selects what the event's screen shows when it opens. The default values keep the last selection.</summary>
public sealed class ScheduledEventContext : IDialogContext
{
    public ScheduledEventTabType m_tabToShow;
    /// <summary>The zero-based index of the stage. The number of stages selects the total ranking.</summary>
    public int m_stageToShow = -1;
    public int m_leagueToShow = -1;
    /// <summary>The start time of a past run, for the history.</summary>
    public long m_historyStartTimeToShow;
}
