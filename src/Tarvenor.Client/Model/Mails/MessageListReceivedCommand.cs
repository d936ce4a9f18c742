namespace Tarvenor.Model.Mails;

/// <summary>Stores one page of the list of mails.</summary>
public sealed class MessageListReceivedCommand : Command
{
    [Inject] public Resp.MessageHeaderList List { get; set; }
    [Inject] public MessageModel Model { get; set; }

    public override void Execute() => Model.Add(List.headers, List.offset);
}
