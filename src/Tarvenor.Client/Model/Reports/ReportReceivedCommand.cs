namespace Tarvenor.Model.Reports;

/// <summary>Stores the content of a report.</summary>
public sealed class ReportReceivedCommand : Command
{
    [Inject] public Resp.Report Report { get; set; }
    [Inject] public ReportModel Model { get; set; }

    public override void Execute() => Model.AddMessage(Report);
}
