/*
 * Keeps the reminder for a building in step with its state. Constructing, upgrading and
 * destructing each schedule their own news for the end of the level change; any other state
 * cancels the reminder.
 */
using static Tarvenor.Model.Notifications.NotificationModel;
using static Tarvenor.Proto.Shared.CityBuildingState;

namespace Tarvenor.Ui.Hud.LocalNotifications;

/// <summary>Reminds of the work on a building.</summary>
public sealed class NotificationBuildingProductionCommand : NotificationQueueCommand
{
    [Inject] public Resp.Building Building { get; set; }

    protected override LocalNotificationType Type => LocalNotificationType.BuildingProduction;

    public override void Execute()
    {
        var news = Building.cityBuildingState switch
        {
            CityBuildingState_CONSTRUCTING => UiNotificationType.BuildingCreationFinished,
            CityBuildingState_UPGRADING => UiNotificationType.BuildingUpgradeFinished,
            CityBuildingState_DESTRUCTING => UiNotificationType.BuildingDestructionFinished,
            _ => UiNotificationType.Invalid,
        };
        if (news == UiNotificationType.Invalid) CancelScheduledNotification();
        else ScheduleNotification(news, Building.levelChange);
    }

    /// <summary>
    /// The base class calls this only after it has found an end time of at least 1. A missing level
    /// change counts as 0 and cancels before that, so levelChange is not null here.
    /// </summary>
    protected override Shr.NotificationPayload CreatePayload() =>
        new() { buildingType = Building.buildingType, buildingSlotId = Building.slotId, buildingLevel = Building.levelChange!.value };
}
