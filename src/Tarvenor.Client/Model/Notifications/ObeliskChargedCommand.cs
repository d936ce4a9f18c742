using Tarvenor.Ui.Framework.Views;
using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// The obelisk can raise a shield again. Who has chosen it sees that, and without its screen nobody could do anything with it.
public sealed class ObeliskChargedCommand : ObeliskCommand
{
    public override void Execute()
    {
        if (SelectionModel.BuildingType != UiBuildingType.Obelisk && UiView.DialogManager?.Exists(UiBuildingType.Obelisk) == true)
            AddNotification(UiNotificationType.ObeliskCharged);
    }
}
