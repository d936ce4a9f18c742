/*
 * Turns the reporting signal into an order through MailOrders, with the thanks to the player
 * passed along as its completion callback.
 */
using Tarvenor.Ui.Framework.Boxes;

namespace Tarvenor.Model.Mails;

/// <summary>Sends the player's complaint about a mail.</summary>
public sealed class MessageReportUserCommand : Command
{
    [Inject] public long MessageId { get; set; }
    [Inject] public string Reason { get; set; }
    [Inject] public MailOrders Orders { get; set; }

    public override void Execute() => Orders.Report(MessageId, Reason, UiReportChatMessageBox.Thank);
}
