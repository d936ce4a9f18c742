using Tarvenor.Frame.StartupData;
using Tarvenor.Rules;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Ui.Hud.LocalNotifications;

/// Reminds of troops in training. Fortifications have no reminder, and leave that of the troops alone.
public sealed class NotificationTroopProductionCommand : NotificationQueueCommand
{
    [Inject] public Resp.Troop Troop { get; set; }
    [Inject] public StartupDataModel StartupData { get; set; }

    protected override LocalNotificationType Type => LocalNotificationType.TroopProduction;

    public override void Execute()
    {
        bool isFortification = StartupData.GetTroopData(UiEnumHelper.Convert(Troop.troopId)) is { } kind && TroopWork.IsFortification(kind);
        if (!isFortification) ScheduleNotification(UiNotificationType.TroopProductionFinished, Troop.produce);
    }

    protected override Shr.NotificationPayload CreatePayload() =>
        new() { buildingType = Shr.BuildingType.BuildingType_BARRACKS, troopId = Troop.troopId, troopAmount = Troop.produce!.value };
}
