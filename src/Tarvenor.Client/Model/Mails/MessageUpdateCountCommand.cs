/*
 * Hands the two injected counts on to MessageModel.SetUnreadCount, unread first and then read, and
 * stores nothing itself.
 */
namespace Tarvenor.Model.Mails;

/// <summary>Stores how many mails there are.</summary>
public sealed class MessageUpdateCountCommand : Command
{
    [Inject] public int Unread { get; set; }
    [Inject] public long Read { get; set; }
    [Inject] public MessageModel Model { get; set; }

    public override void Execute() => Model.SetUnreadCount(Unread, Read);
}
