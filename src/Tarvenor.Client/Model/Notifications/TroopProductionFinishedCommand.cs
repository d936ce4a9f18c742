using Tarvenor.Ui.Data.Troops;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// Announces finished troops or fortifications, unless the player is looking at the building that made them.
public sealed class TroopProductionFinishedCommand : NotificationCommand
{
    [Inject] public UiTroopId Type { get; set; }
    [Inject] public int Amount { get; set; }
    [Inject] public ITroopDataProvider Troops { get; set; }

    UiBuildingType BuildingType => Troops.IsFortification(Type) ? UiBuildingType.Stronghold : UiBuildingType.Barracks;

    public override void Execute()
    {
        if (IsBuildingDialogOpenFor(BuildingType)) return;
        AddNotification(Troops.IsFortification(Type) ? UiNotificationType.FortificationProductionFinished : UiNotificationType.TroopProductionFinished);
    }

    protected override Shr.NotificationPayload CreatePayload() =>
        new() { buildingType = UiEnumHelper.Convert(BuildingType), troopId = UiEnumHelper.Convert(Type), troopAmount = Amount };
}
