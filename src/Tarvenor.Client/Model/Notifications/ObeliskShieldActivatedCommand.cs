using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// <summary>The shield of the city went up.</summary>
public sealed class ObeliskShieldActivatedCommand : ObeliskCommand
{
    public override void Execute() => AddNotification(UiNotificationType.ObeliskShieldActivated);
}
