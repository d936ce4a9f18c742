using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// Reports what was in a gift from the alliance.
public sealed class AllianceGiftStatusChangedCommand : NotificationCommand
{
    [Inject] public Resp.AllianceGift Gift { get; set; }

    public override void Execute()
    {
        // One click can claim dozens of gifts. One notice is enough for them.
        bool isOpened = Gift.status == Resp.AllianceGiftStatus.AllianceGiftStatus_CLAIMED;
        if (isOpened && !Model.IsWaiting(UiNotificationType.AllianceGiftOpened)) AddNotification(UiNotificationType.AllianceGiftOpened);
    }

    protected override Shr.NotificationPayload? CreatePayload() =>
        Gift.reward?.reward is { } reward ? new() { lootItem = [PayloadParts.Copy(reward)] } : null;
}
