namespace Tarvenor.Model.Notifications;

/// The player has got what the visitors have brought.
public sealed class VisitorShipRewardReceivedCommand : NotificationCommand
{
    public override void Execute() => AddNotification(NotificationModel.UiNotificationType.VisitorShipRewardReceived);
}
