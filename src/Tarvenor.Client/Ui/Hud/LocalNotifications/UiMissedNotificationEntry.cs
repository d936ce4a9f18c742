/*
 * Fills one row of the missed reminders: title and text come straight from the reminder, while the
 * icon is derived from the payload decoded out of its user data.
 */
using Tarvenor.Model.Notifications;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Hud.Banners;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Hud.LocalNotifications;

/// <summary>A reminder that fell due while the game was closed.</summary>
public sealed class UiMissedNotificationEntry : UiListEntry
{
    [Authored] public Image m_image;
    [Authored] public Text m_title, m_text;

    public void Show(Reminder reminder)
    {
        // A missing key is decoded as an empty string, and a null result becomes an empty payload,
        // so GetIcon gets an object in either case.
        var payload = NotificationsManager.Decode(reminder.UserData.GetValueOrDefault(NotificationsManager.USER_DATA_KEY, "")) ?? new();
        m_image.Sprite = Art.Icon(UiNotification.GetIcon(payload));
        m_title.Value = reminder.Title;
        m_text.Value = reminder.Text;
    }
}
