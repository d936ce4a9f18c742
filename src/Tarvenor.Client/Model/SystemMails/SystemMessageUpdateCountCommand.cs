/*
 * Passes the two injected counts, an int for unread and a long for read, to SystemMessageModel in
 * a single call.
 */
namespace Tarvenor.Model.SystemMails;

/// <summary>Stores how many system mails there are.</summary>
public sealed class SystemMessageUpdateCountCommand : Command
{
    [Inject] public int Unread { get; set; }
    [Inject] public long Read { get; set; }
    [Inject] public SystemMessageModel Model { get; set; }

    public override void Execute() => Model.SetUnreadCount(Unread, Read);
}
