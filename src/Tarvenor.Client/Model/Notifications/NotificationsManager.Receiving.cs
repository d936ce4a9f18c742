/*
 * Takes reminders back from the desktop, decodes the payload in each and hands it to the
 * receivers. Clicked reminders go through the background list, those that fell due during play
 * through the foreground list. Handle fills a list and SendPendingNotifications empties it once
 * its event has a receiver. Subscribing alone sends nothing, so a late receiver gets the waiting
 * entries at the next call of SendPendingNotifications.
 */
using System.Globalization;
using Tarvenor.Core;
using Tarvenor.Proto;

namespace Tarvenor.Model.Notifications;

// Notifications that come back from the desktop.
public sealed partial class NotificationsManager
{
    readonly List<NotificationEntry> m_backgroundNotificationsPending = [], m_foregroundNotificationsPending = [];

    /// <summary>Gets what fell due while the player was playing.</summary>
    public event OnNotificationReceived? OnNotificationForeground;
    /// <summary>Gets what the player has clicked.</summary>
    public event OnNotificationReceived? OnNotificationBackground;

    /// <summary>Each list waits until it has a receiver.</summary>
    public void SendPendingNotifications()
    {
        Send(m_backgroundNotificationsPending, OnNotificationBackground);
        Send(m_foregroundNotificationsPending, OnNotificationForeground);
    }

    /// <summary>None for anything but an encoded payload.</summary>
    public static Shr.NotificationPayload? Decode(string userData)
    {
        // Empty text is valid Base64 for no bytes, so without this test it would go on to be read
        // as a message.
        if (userData.Length == 0) return null;
        try
        {
            // Text that is not Base64 throws FormatException, and bytes that are no message throw
            // WireException. Both become null, which lets Handle try the text as an address.
            return WireMessage.Read<Shr.NotificationPayload>(Convert.FromBase64String(userData));
        }
        catch (Exception e) when (e is FormatException or WireException)
        {
            return null;
        }
    }

    static string Encode(Shr.NotificationPayload payload) => Convert.ToBase64String(payload.ToBytes());

    static void Send(List<NotificationEntry> pending, OnNotificationReceived? receivers)
    {
        if (receivers == null) return;
        // The entries are copied and the list is cleared before the calls. A receiver that sets
        // off another sending then neither gets the same entry twice nor changes the list under
        // the loop.
        NotificationEntry[] entries = [.. pending];
        pending.Clear();
        foreach (var (id, payload) in entries) receivers(id, payload);
    }

    void OnNotificationClicked(Reminder reminder) => Handle(reminder, m_backgroundNotificationsPending);

    void OnNotificationsReceived(IReadOnlyList<Reminder> reminders)
    {
        foreach (var reminder in reminders) Handle(reminder, m_foregroundNotificationsPending);
    }

    void Handle(Reminder reminder, List<NotificationEntry> pending)
    {
        string userData = reminder.UserData.GetValueOrDefault(USER_DATA_KEY, "");
        if (Decode(userData) is { } payload)
        {
            // The invariant culture keeps the text of the id the same whatever the language of the
            // system.
            pending.Add(new(reminder.Id.ToString(CultureInfo.InvariantCulture), payload));
            SendPendingNotifications();
        }
        else if (Utility.GetInlineUrl(userData) is { } address) m_supportUrlHandler?.Invoke(address);
    }
}
