using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// Announces a gift from the alliance, unless the player is looking at the gifts.
public sealed class AllianceGiftAddedCommand : NotificationCommand
{
    public override void Execute()
    {
        if (!AreAllianceGiftsOpen) AddNotification(UiNotificationType.AllianceGiftReceived);
    }
}
