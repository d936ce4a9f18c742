namespace Tarvenor.Model.HelpRequests;

/// <summary>Replaces one of the model's two lists, or removes the listed requests.</summary>
public sealed class HelpRequestsModelUpdateCommand : ServerChangeCommand
{
    [Inject] public HelpRequestsModel Model { get; set; }
    [Inject] public List<Resp.HelpRequest> HelpRequests { get; set; }
    [Inject] public bool Own { get; set; }

    protected override void Save() => Model.Update(HelpRequests, incoming: !Own);
    protected override void Delete() => Model.Remove(HelpRequests, notify: true);
}
