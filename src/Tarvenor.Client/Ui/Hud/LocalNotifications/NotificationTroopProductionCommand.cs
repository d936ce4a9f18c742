/*
 * Schedules a reminder from the production entry of the injected troop, which supplies both the
 * due time and the amount in the payload, so the troop must have such an entry.
 */
using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Ui.Hud.LocalNotifications;

/// <summary>Reminds of troops in training.</summary>
public sealed class NotificationTroopProductionCommand : NotificationQueueCommand
{
    [Inject] public Resp.Troop Troop { get; set; }

    protected override LocalNotificationType Type => LocalNotificationType.TroopProduction;

    public override void Execute() => ScheduleNotification(UiNotificationType.TroopProductionFinished, Troop.produce);

    protected override Shr.NotificationPayload CreatePayload() =>
        new() { buildingType = Shr.BuildingType.BuildingType_BARRACKS, troopId = Troop.troopId, troopAmount = Troop.produce!.value };
}
