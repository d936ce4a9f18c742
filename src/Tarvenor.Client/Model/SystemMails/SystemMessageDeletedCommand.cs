namespace Tarvenor.Model.SystemMails;

/// <summary>Removes a deleted system mail from the list.</summary>
public sealed class SystemMessageDeletedCommand : Command
{
    [Inject] public Resp.SystemMailId Deleted { get; set; }
    [Inject] public SystemMessageModel Model { get; set; }

    public override void Execute() => Model.RemoveMessage(Deleted.id);
}
