namespace Tarvenor.Model.Mails;

/// <summary>Removes a deleted mail from the list.</summary>
public sealed class MessageDeletedCommand : Command
{
    [Inject] public Resp.MessageId Deleted { get; set; }
    [Inject] public MessageModel Model { get; set; }

    public override void Execute() => Model.RemoveMessage(Deleted.id);
}
