namespace Tarvenor.Model.Reports;

/// Removes a deleted report from the list.
public sealed class ReportDeletedCommand : Command
{
    [Inject] public Resp.ReportId Deleted { get; set; }
    [Inject] public ReportModel Model { get; set; }

    public override void Execute() => Model.RemoveMessage(Deleted.id);
}
