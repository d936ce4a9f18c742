using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.Notifications;

/// <summary>What the game tells the player while he plays. The oldest news give way to new ones.</summary>
public sealed partial class NotificationModel
{
    public const int MOST = 50;

    readonly Queue<Notification> m_notifications = [];

    [Inject] public NotificationAdded Added { get; set; }
    [Inject] public NotificationRemoved Removed { get; set; }
    [Inject] public NotificationModelChanged Changed { get; set; }

    /// <param name="payload">What the news are about. Its kind is written into it.</param>
    public void AddNotification(UiNotificationType type, Shr.NotificationPayload? payload = null)
    {
        payload ??= new();
        payload.notificationType = UiEnumHelper.Convert(type);
        var notification = new Notification(payload);
        m_notifications.Enqueue(notification);
        Added.Dispatch(notification);
        Changed.Dispatch();
        if (m_notifications.Count > MOST) RemoveOldest();
    }

    /// <summary>False if there is none.</summary>
    public bool RemoveOldest()
    {
        if (!m_notifications.TryDequeue(out var oldest)) return false;
        Removed.Dispatch(oldest);
        Changed.Dispatch();
        return true;
    }
}
