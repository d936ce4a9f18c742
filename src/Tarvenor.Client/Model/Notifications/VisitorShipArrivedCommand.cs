using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// The visitor's ship has landed.
public sealed class VisitorShipArrivedCommand : NotificationCommand
{
    public override void Execute() => AddNotification(UiNotificationType.VisitorShipArrived);
}
