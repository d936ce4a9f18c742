namespace Tarvenor.Model.Reports;

/// <summary>Stores one page of the list of reports.</summary>
public sealed class ReportListReceivedCommand : Command
{
    [Inject] public Resp.ReportHeaderList List { get; set; }
    [Inject] public ReportModel Model { get; set; }

    public override void Execute() => Model.Add(List.headers, List.offset);
}
