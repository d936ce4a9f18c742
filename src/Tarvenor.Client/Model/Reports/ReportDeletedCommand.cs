namespace Tarvenor.Model.Reports;

/// <summary>Removes a deleted report from the list.</summary>
public sealed class ReportDeletedCommand : Command
{
    [Inject] public Resp.ReportId Deleted { get; set; }
    [Inject] public ReportModel Model { get; set; }

    public override void Execute() => Model.RemoveMessage(Deleted.id);
}
