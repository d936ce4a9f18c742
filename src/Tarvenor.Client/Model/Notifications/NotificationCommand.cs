/*
 * Gives commands a common way from an event to the NotificationModel. A derived Execute decides on
 * the kind, AddNotification fetches the details from CreatePayload, and the model writes the kind
 * into them. The helpers tell what is on the screen, so that a command can leave out what the
 * player already sees.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// <summary>Makes news of something that happened in the game.</summary>
public abstract class NotificationCommand : Command
{
    [Inject] public NotificationModel Model { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }

    /// <summary>
    /// Without a DialogManager the comparison is with null and gives false, so nothing counts as
    /// open.
    /// </summary>
    protected static bool IsMarchSetupOpen => UiView.DialogManager?.GetCurrentDialogType() == DialogType.MarchSetup;

    protected bool AreAllianceGiftsOpen =>
        UiView.DialogManager?.IsCurrent(DialogType.Alliances) == true
        && SelectionModel.SelectedAllianceSubScreen == AllianceSubScreenType.AllianceGifts;

    /// <summary>Null if the news consist only of their kind.</summary>
    protected virtual Shr.NotificationPayload? CreatePayload() => null;

    /// <summary>
    /// Both tests are needed: the selection tells which building is meant, the dialog type whether
    /// its dialog is showing.
    /// </summary>
    protected bool IsBuildingDialogOpenFor(UiBuildingType type) =>
        SelectionModel.BuildingType == type && UiView.DialogManager?.GetCurrentDialogType() == DialogType.Building;

    /// <summary>
    /// The payload is created anew for each call. The model writes the kind into it, so a command
    /// that adds two pieces of news must not share one object between them.
    /// </summary>
    protected void AddNotification(UiNotificationType type) => Model.AddNotification(type, CreatePayload());
}
