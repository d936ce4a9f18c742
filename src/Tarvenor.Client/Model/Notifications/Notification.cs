using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.Notifications;

/// <summary>One piece of news. Two with the same words are still two.</summary>
public sealed class Notification(Shr.NotificationPayload payload)
{
    public Shr.NotificationPayload Payload => payload;
    public NotificationModel.UiNotificationType Type => UiEnumHelper.Convert(payload.notificationType);
}
