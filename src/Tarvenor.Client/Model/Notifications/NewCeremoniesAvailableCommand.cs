/*
 * Adds news that point to the sanctuary, and leaves them out while the building dialog is already
 * open for it.
 */
using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// <summary>Announces new ceremonies, unless the player is in the sanctuary.</summary>
public sealed class NewCeremoniesAvailableCommand : NotificationCommand
{
    public override void Execute()
    {
        if (!IsBuildingDialogOpenFor(UiBuildingType.Sanctuary)) AddNotification(UiNotificationType.NewCeremoniesAvailable);
    }

    protected override Shr.NotificationPayload CreatePayload() => new() { buildingType = Shr.BuildingType.BuildingType_SANCTUARY };
}
