using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// <summary>The shield of the city came down.</summary>
public sealed class ObeliskShieldExpiredCommand : ObeliskCommand
{
    public override void Execute() => AddNotification(UiNotificationType.ObeliskShieldExpired);
}
