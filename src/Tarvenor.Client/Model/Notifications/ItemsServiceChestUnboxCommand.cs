/*
 * Reports an opening of chests without any condition, and takes the number opened and the chest
 * type from the injected rewards.
 */
namespace Tarvenor.Model.Notifications;

/// <summary>The player has opened chests.</summary>
public sealed class ItemsServiceChestUnboxCommand : NotificationCommand
{
    [Inject] public Resp.ChestRewards Rewards { get; set; }

    public override void Execute() => AddNotification(NotificationModel.UiNotificationType.ChestUnboxed);
    protected override Shr.NotificationPayload CreatePayload() => new() { chestAmount = Rewards.openedChests, chestType = Rewards.chestType };
}
