/*
 * Schedules the reminder for the end time of the ceremony's production. If there is no production,
 * the base class takes the time as 0 and cancels the reminder instead, without asking for a
 * payload.
 */
using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Ui.Hud.LocalNotifications;

/// <summary>Reminds of the ceremony that is being held.</summary>
public sealed class NotificationCeremonyCommand : NotificationQueueCommand
{
    [Inject] public Resp.Ceremony Ceremony { get; set; }

    protected override LocalNotificationType Type => LocalNotificationType.Ceremony;

    public override void Execute() => ScheduleNotification(UiNotificationType.CeremonyFinished, Ceremony.worshipProduction);
    protected override Shr.NotificationPayload CreatePayload() =>
        new() { buildingType = Shr.BuildingType.BuildingType_SANCTUARY, ceremonyId = Ceremony.id, ceremonyName = Ceremony.name };
}
