namespace Tarvenor.Model.Chats;

public sealed class ChatReportMessageCommand : Command
{
    [Inject] public ITvChatMessage ChatMessage { get; set; }
    [Inject] public string Reason { get; set; }
    [Inject] public IChatBackendService ChatService { get; set; }

    public override void Execute() => ChatService.ReportMessage(ChatMessage, Reason);
}
