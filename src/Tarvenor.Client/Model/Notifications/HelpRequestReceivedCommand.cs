using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// <summary>An ally has helped the player, perhaps as the last one who could.</summary>
public sealed class HelpRequestReceivedCommand : HelpRequestCommand
{
    public override void Execute() =>
        AddNotification(RemainingAssists != 0 ? UiNotificationType.HelpRequestReceived : UiNotificationType.AllHelpRequestsReceived);
}
