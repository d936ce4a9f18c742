using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// <summary>Announces that the obelisk can raise a shield again, unless the player has selected it.</summary>
public sealed class ObeliskChargedCommand : ObeliskCommand
{
    public override void Execute()
    {
        if (SelectionModel.BuildingType != UiBuildingType.Obelisk) AddNotification(UiNotificationType.ObeliskCharged);
    }
}
