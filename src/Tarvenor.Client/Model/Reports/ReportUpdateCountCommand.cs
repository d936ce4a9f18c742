namespace Tarvenor.Model.Reports;

/// <summary>Stores how many reports there are.</summary>
public sealed class ReportUpdateCountCommand : Command
{
    [Inject] public int Unread { get; set; }
    [Inject] public long Read { get; set; }
    [Inject] public ReportModel Model { get; set; }

    public override void Execute() => Model.SetUnreadCount(Unread, Read);
}
