using Tarvenor.Model.ContinuousEvents;

namespace Tarvenor.Ui.Data.Reports;

/// <summary>How an event of an hour or a day ended for the player.</summary>
public sealed class ReportContinuousEventData : ReportEventData
{
    public ContinuousEventIdentifier id;
}
