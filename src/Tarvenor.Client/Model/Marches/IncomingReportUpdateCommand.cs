/*
 * Passes the report on to IncomingReportsModel; Remove needs its march type and directlyTargeted
 * as well as its id, because these select the table to search.
 */
namespace Tarvenor.Model.Marches;

/// <summary>Stores or removes a march that comes here.</summary>
public sealed class IncomingReportUpdateCommand : ServerChangeCommand
{
    [Inject] public IncomingReportsModel IncomingReportsModel { get; set; }
    [Inject] public Shr.IncomingReport IncomingReport { get; set; }

    protected override void Save() => IncomingReportsModel.Update(IncomingReport);
    protected override void Delete() => IncomingReportsModel.Remove(IncomingReport);
}
