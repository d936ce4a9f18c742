using Tarvenor.Ui.Hud.LocalNotifications;

namespace Tarvenor.Ui.Framework.Boxes;

/// Tells the player what has happened while the game was closed, and leads there.
public sealed class UiMissedNotificationsMessageBox : UiSpecialMessageBox
{
    /// The number of rows that fit.
    const int MOST = 8;

    [Authored] public UiMissedNotificationList m_list;

    /// Shows the latest ones if there are too many.
    public void Open(IReadOnlyList<Reminder> reminders)
    {
        Open();
        m_list.Fill([.. reminders.TakeLast(MOST)]);
    }

    protected override void OnWake()
    {
        base.OnWake();
        m_list.Picked += reminder =>
        {
            Close();
            Reminders.Click(reminder);
        };
    }
}
