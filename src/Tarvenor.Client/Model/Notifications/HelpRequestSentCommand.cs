namespace Tarvenor.Model.Notifications;

/// An ally asks the player for help.
public sealed class HelpRequestSentCommand : HelpRequestCommand
{
    public override void Execute() => AddNotification(NotificationModel.UiNotificationType.HelpRequestSent);
}
