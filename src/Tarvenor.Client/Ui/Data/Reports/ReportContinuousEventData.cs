using Tarvenor.Model.ContinuousEvents;

namespace Tarvenor.Ui.Data.Reports;

/// How an event of an hour or a day ended for the player.
public sealed class ReportContinuousEventData : ReportEventData
{
    public ContinuousEventIdentifier id;
}
