using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// The obelisk can raise a shield again. Who has selected it sees that.
public sealed class ObeliskChargedCommand : ObeliskCommand
{
    public override void Execute()
    {
        if (SelectionModel.BuildingType != UiBuildingType.Obelisk) AddNotification(UiNotificationType.ObeliskCharged);
    }
}
