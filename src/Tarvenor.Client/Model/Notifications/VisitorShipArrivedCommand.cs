/*
 * Raises its notification without any condition, and leaves the payload to the base class.
 */
using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// <summary>The visitor's ship has landed.</summary>
public sealed class VisitorShipArrivedCommand : NotificationCommand
{
    public override void Execute() => AddNotification(UiNotificationType.VisitorShipArrived);
}
