using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// <summary>Announces a gift from the alliance, unless the player is looking at the gifts.</summary>
public sealed class AllianceGiftAddedCommand : NotificationCommand
{
    public override void Execute()
    {
        if (!AreAllianceGiftsOpen) AddNotification(UiNotificationType.AllianceGiftReceived);
    }
}
