namespace Tarvenor.Model.Mails;

/// Removes a deleted mail from the list.
public sealed class MessageDeletedCommand : Command
{
    [Inject] public Resp.MessageId Deleted { get; set; }
    [Inject] public MessageModel Model { get; set; }

    public override void Execute() => Model.RemoveMessage(Deleted.id);
}
