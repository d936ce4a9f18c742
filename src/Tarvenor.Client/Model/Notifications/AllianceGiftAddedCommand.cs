using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// Announces a gift from the alliance, unless the player is looking at the gifts.
public sealed class AllianceGiftAddedCommand : NotificationCommand
{
    public override void Execute()
    {
        bool isSeen = UiView.DialogManager?.GetCurrentDialogType() == DialogType.Alliances
            && SelectionModel.SelectedAllianceSubScreen == AllianceSubScreenType.AllianceGifts;
        if (!isSeen) AddNotification(UiNotificationType.AllianceGiftReceived);
    }
}
