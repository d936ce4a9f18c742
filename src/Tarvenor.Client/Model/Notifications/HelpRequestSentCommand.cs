namespace Tarvenor.Model.Notifications;

/// <summary>An ally asks the player for help.</summary>
public sealed class HelpRequestSentCommand : HelpRequestCommand
{
    public override void Execute() => AddNotification(NotificationModel.UiNotificationType.HelpRequestSent);
}
