using Tarvenor.Net;

namespace Tarvenor.Model.Marches;

/// Stores or removes a march that comes here.
public sealed class IncomingReportUpdateCommand : Command
{
    [Inject] public IncomingReportsModel IncomingReportsModel { get; set; }
    [Inject] public Shr.IncomingReport IncomingReport { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }

    public override void Execute()
    {
        if (ActionType == ServerActionType.DELETE) IncomingReportsModel.Remove(IncomingReport);
        else IncomingReportsModel.Update(IncomingReport);
    }
}
