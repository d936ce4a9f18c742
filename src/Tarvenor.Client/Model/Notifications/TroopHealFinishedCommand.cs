using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// <summary>Announces the end of a healing, unless the player is looking at the hospital.</summary>
public sealed class TroopHealFinishedCommand : NotificationCommand
{
    public override void Execute()
    {
        if (!IsBuildingDialogOpenFor(UiBuildingType.Hospital)) AddNotification(UiNotificationType.TroopHealFinished);
    }

    protected override Shr.NotificationPayload CreatePayload() => new() { buildingType = Shr.BuildingType.BuildingType_HOSPITAL };
}
