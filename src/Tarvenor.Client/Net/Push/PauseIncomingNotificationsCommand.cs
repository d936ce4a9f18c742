/*
 * Holds back pushes or releases them through the connection manager, depending on the injected
 * `Paused`. Before a first connection exists, both calls do nothing.
 */
namespace Tarvenor.Net.Push;

/// <summary>Pauses or resumes the delivery of pushes.</summary>
public sealed class PauseIncomingNotificationsCommand : Command
{
    [Inject] public NotificationConnectionManager NotificationConnectionManager { get; set; }
    [Inject] public bool Paused { get; set; }

    public override void Execute()
    {
        if (Paused) NotificationConnectionManager.PauseIncomingNotifications();
        else NotificationConnectionManager.ResumeIncomingNotifications();
    }
}
