using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// The shield of the city went up.
public sealed class ObeliskShieldActivatedCommand : ObeliskCommand
{
    public override void Execute() => AddNotification(UiNotificationType.ObeliskShieldActivated);
}
