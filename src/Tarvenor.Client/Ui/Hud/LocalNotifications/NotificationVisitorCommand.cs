/*
 * Schedules the ship's reminder for the nextAvailableAt of the injected visitor, and sends an
 * empty payload because it names no building, troop or event.
 */
using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Ui.Hud.LocalNotifications;

/// <summary>Reminds of the next ship with gifts.</summary>
public sealed class NotificationVisitorCommand : NotificationQueueCommand
{
    [Inject] public Resp.Visitor Visitor { get; set; }

    protected override LocalNotificationType Type => LocalNotificationType.Visitor;

    public override void Execute() => ScheduleNotification(UiNotificationType.VisitorShipArrived, Visitor.nextAvailableAt);
    protected override Shr.NotificationPayload CreatePayload() => new();
}
