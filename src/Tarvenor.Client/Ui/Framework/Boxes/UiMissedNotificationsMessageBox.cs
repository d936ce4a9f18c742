using Tarvenor.Ui.Hud.LocalNotifications;

namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>Tells the player what has happened while the game was closed, and leads there.</summary>
public sealed class UiMissedNotificationsMessageBox : UiSpecialMessageBox
{
    /// <summary>The number of rows that fit.</summary>
    const int MOST = 8;

    [Authored] public UiMissedNotificationList m_list;

    /// <summary>Shows the latest ones if there are too many.</summary>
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
