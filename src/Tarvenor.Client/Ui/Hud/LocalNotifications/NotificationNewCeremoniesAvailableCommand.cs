/*
 * Schedules a reminder for the moment at which the ceremonies are reshuffled. A time below 1
 * cancels it. The payload names only the sanctuary, as there is no single ceremony to point to.
 */
using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Ui.Hud.LocalNotifications;

/// <summary>Reminds of the next ceremonies to choose from.</summary>
public sealed class NotificationNewCeremoniesAvailableCommand : NotificationQueueCommand
{
    [Inject] public long ReshuffleAt { get; set; }

    protected override LocalNotificationType Type => LocalNotificationType.NewCeremoniesAvailable;

    public override void Execute() => ScheduleNotification(UiNotificationType.NewCeremoniesAvailable, ReshuffleAt);
    protected override Shr.NotificationPayload CreatePayload() => new() { buildingType = Shr.BuildingType.BuildingType_SANCTUARY };
}
