namespace Tarvenor.Model.Notifications;

/// <summary>The player has got what the visitors have brought.</summary>
public sealed class VisitorShipRewardReceivedCommand : NotificationCommand
{
    public override void Execute() => AddNotification(NotificationModel.UiNotificationType.VisitorShipRewardReceived);
}
