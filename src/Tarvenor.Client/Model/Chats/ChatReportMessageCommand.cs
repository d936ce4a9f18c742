/*
 * Sends the player's report as an order whose key holds the line's id, and passes the thank-you
 * box as the action for its completion.
 */
using Tarvenor.Frame.Orders;
using Tarvenor.Ui.Framework.Boxes;

namespace Tarvenor.Model.Chats;

public sealed class ChatReportMessageCommand : Command
{
    [Inject] public ITvChatMessage ChatMessage { get; set; }
    [Inject] public string Reason { get; set; }
    [Inject] public IChatBackendService ChatService { get; set; }
    [Inject] public OrderSender Sender { get; set; }

    public override void Execute()
    {
        // The lambda captures these locals, so a later change of the command's properties cannot
        // alter the request.
        var (message, reason) = (ChatMessage, Reason);
        Sender.Send(new("report line", Name: message.Id), ChatService, () => ChatService.ReportMessage(message, reason), UiReportChatMessageBox.Thank);
    }
}
