/*
 * Reports a gift once its status is CLAIMED, with a copy of the reward as the single loot item of
 * the payload.
 */
using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// <summary>Reports what was in a gift from the alliance.</summary>
public sealed class AllianceGiftStatusChangedCommand : NotificationCommand
{
    [Inject] public Resp.AllianceGift Gift { get; set; }

    public override void Execute()
    {
        if (Gift.status == Resp.AllianceGiftStatus.AllianceGiftStatus_CLAIMED) AddNotification(UiNotificationType.AllianceGiftOpened);
    }

    /// <summary>
    /// Without a reward the payload is null, and the news then consist of their kind alone.
    /// </summary>
    protected override Shr.NotificationPayload? CreatePayload() =>
        Gift.reward?.reward is { } reward ? new() { lootItem = [PayloadParts.Copy(reward)] } : null;
}
