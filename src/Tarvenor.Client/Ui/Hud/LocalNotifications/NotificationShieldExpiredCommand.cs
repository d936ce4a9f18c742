/*
 * Keeps one reminder in step with the city's shield: each run either schedules it for the moment
 * the shield ends or cancels what was scheduled. The payload names the obelisk and its building
 * slot.
 */
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Cities;
using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Ui.Hud.LocalNotifications;

/// <summary>Reminds of the end of the city's shield.</summary>
public sealed class NotificationShieldExpiredCommand : NotificationQueueCommand
{
    [Inject] public IObeliskDataProvider Obelisk { get; set; }
    [Inject] public IBuildingDataProvider BuildingData { get; set; }

    protected override LocalNotificationType Type => LocalNotificationType.ShieldExpired;

    public override void Execute()
    {
        // The duration is counted from now: at time 1000 with 600 seconds left, the reminder is
        // due at 1600. Without a shield, an earlier reminder must not stay behind.
        if (Obelisk.IsShieldActive()) ScheduleNotification(UiNotificationType.ObeliskShieldExpired, Time.CurrentTime + Obelisk.GetShieldDurationInSec());
        else CancelScheduledNotification();
    }

    protected override Shr.NotificationPayload CreatePayload() =>
        new() { buildingType = Shr.BuildingType.BuildingType_OBELISK, buildingSlotId = BuildingData.GetSlotId(UiBuildingType.Obelisk) };
}
