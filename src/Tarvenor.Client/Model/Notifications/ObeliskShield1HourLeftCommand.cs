using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// <summary>The shield of the city will be gone within an hour.</summary>
public sealed class ObeliskShield1HourLeftCommand : ObeliskCommand
{
    public override void Execute() => AddNotification(UiNotificationType.ObeliskShield1HourLeft);
}
