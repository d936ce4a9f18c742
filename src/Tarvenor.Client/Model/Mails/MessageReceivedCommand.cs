using Tarvenor.Model.SystemMails;

namespace Tarvenor.Model.Mails;

/// <summary>Stores the content of a mail in the box to which the mail belongs.</summary>
public sealed class MessageReceivedCommand : Command
{
    [Inject] public Resp.Message Message { get; set; }
    [Inject] public MessageModel Model { get; set; }
    [Inject] public SystemMessageModel SystemMessageModel { get; set; }

    public override void Execute()
    {
        if (Message.header?.type == Shr.MessageType.SYSTEM_MAIL) SystemMessageModel.AddMessage(Message);
        else Model.AddMessage(Message);
    }
}
