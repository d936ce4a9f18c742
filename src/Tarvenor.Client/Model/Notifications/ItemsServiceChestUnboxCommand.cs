using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// Chests were opened.
public sealed class ItemsServiceChestUnboxCommand : NotificationCommand
{
    [Inject] public Resp.ChestRewards Rewards { get; set; }

    public override void Execute() => AddNotification(UiNotificationType.ChestUnboxed);

    protected override Shr.NotificationPayload CreatePayload() => new() { chestAmount = Rewards.openedChests, chestType = Rewards.chestType };
}
