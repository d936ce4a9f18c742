using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// The shield of the city came down.
public sealed class ObeliskShieldExpiredCommand : ObeliskCommand
{
    public override void Execute() => AddNotification(UiNotificationType.ObeliskShieldExpired);
}
