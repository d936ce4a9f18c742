using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// The visitors have left what they brought.
public sealed class VisitorShipRewardReceivedCommand : NotificationCommand
{
    public override void Execute() => AddNotification(UiNotificationType.VisitorShipRewardReceived);
}
