namespace Tarvenor.Model.Notifications;

// STAND-IN(reminders): every operation is empty; no reminder is planned.
/// Reminders outside the game. This program shows none yet, so there is nothing to switch on or to forget.
public sealed class NotificationsManager
{
    public void EnableService() { }
    public void Reset() { }
}
