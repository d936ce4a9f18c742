/*
 * Schedules the healing reminder for the injected DoneAt, unchanged, with a payload that names
 * just the hospital, so whoever runs the command must supply the finishing time itself.
 */
using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Ui.Hud.LocalNotifications;

/// <summary>Reminds of troops in the hospital.</summary>
public sealed class NotificationTroopHealCommand : NotificationQueueCommand
{
    [Inject] public long DoneAt { get; set; }

    protected override LocalNotificationType Type => LocalNotificationType.TroopHeal;

    public override void Execute() => ScheduleNotification(UiNotificationType.TroopHealFinished, DoneAt);
    protected override Shr.NotificationPayload CreatePayload() => new() { buildingType = Shr.BuildingType.BuildingType_HOSPITAL };
}
