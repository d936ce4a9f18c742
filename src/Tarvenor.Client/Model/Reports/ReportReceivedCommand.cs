namespace Tarvenor.Model.Reports;

/// Stores the content of a report.
public sealed class ReportReceivedCommand : Command
{
    [Inject] public Resp.Report Report { get; set; }
    [Inject] public ReportModel Model { get; set; }

    public override void Execute() => Model.AddMessage(Report);
}
