using Tarvenor.Net;

namespace Tarvenor.Model.HelpRequests;

/// Replaces one of the model's two lists, or removes the listed requests.
public sealed class HelpRequestsModelUpdateCommand : Command
{
    [Inject] public HelpRequestsModel Model { get; set; }
    [Inject] public List<Resp.HelpRequest> HelpRequests { get; set; }
    [Inject] public bool Own { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }

    public override void Execute()
    {
        if (ActionType == ServerActionType.DELETE) Model.Remove(HelpRequests, notify: true);
        else Model.Update(HelpRequests, incoming: !Own);
    }
}
