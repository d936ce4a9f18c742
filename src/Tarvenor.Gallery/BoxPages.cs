/*
 * Gallery pages that each show one message box over a picture of the city. A page passes its show
 * call to the constructor of `BoxPage`, whose `Fill` builds the background and the managers,
 * registers them through `UiScreenManager.Instance`, and then hands the call to `OpensAlone`. To
 * add a page, derive from `BoxPage` and give it a `SceneBuilder` name.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Model.Notifications;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Hud.Banners;
using Tarvenor.Ui.Ingame;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Gallery;

/// <summary>The error message for a lost connection.</summary>
[SceneBuilder("Gallery.ErrorBox")]
sealed class ErrorBoxPage() : BoxPage(boxes =>
    boxes.ShowInfo("base.errors.headline", "base.errors.gameserver_login_request", "base.payment.button_retry", null, picture: "symbol/warning"));

/// <summary>
/// Passes three captions after the headline and the description, where `ErrorBoxPage` passes one
/// and null.
/// </summary>
[SceneBuilder("Gallery.ResetBox")]
sealed class ResetBoxPage()
    : BoxPage(boxes => boxes.ShowTwoOptionsWithInlineButtonDialog("base.errors.headline", "base.master_errors.description_reset_login_credentials",
    "base.options.CUSTOMER_SUPPORT", "base.payment.button_retry", "base.login.reset", null, null, null, picture: "symbol/warning"));

/// <summary>
/// The callback ignores its argument and returns true, so an answer starts nothing in the gallery.
/// </summary>
[SceneBuilder("Gallery.QuestionBox")]
sealed class QuestionBoxPage() : BoxPage(boxes => boxes.ShowConfirmWorldStartNewWorld("Reedhaven", _ => true));

/// <summary>Offers to get missing resources.</summary>
[SceneBuilder("Gallery.GoodsBox")]
sealed class GoodsBoxPage() : BoxPage(boxes => boxes.ShowGetMoreResourcesConfirmation(UiResourceType.Brick, 2350));

/// <summary>A question with a price.</summary>
[SceneBuilder("Gallery.PaidBox")]
sealed class PaidBoxPage() : BoxPage(boxes => boxes.ShowAllianceDonationCooldownActive(120, _ => true));

[SceneBuilder("Gallery.LanguageBox")]
sealed class LanguageBoxPage() : BoxPage(boxes => boxes.ShowSelectLanguageMessageBox());

[SceneBuilder("Gallery.SharingBox")]
sealed class SharingBoxPage() : BoxPage(boxes => boxes.ShowSharingMessageBox());

[SceneBuilder("Gallery.RatingBox")]
sealed class RatingBoxPage() : BoxPage(boxes => boxes.ShowRatingMessageBox());

[SceneBuilder("Gallery.ReportBox")]
sealed class ReportBoxPage() : BoxPage(boxes =>
{
    /// <summary>
    /// The box must be opened before the selection is cleared, or a selection made on opening would
    /// remain.
    /// </summary>
    boxes.ShowReportChatMessageBox(messageId: 1);
    EventSystem.Current!.Selected = null;           // or the field would take the keys that turn the gallery's pages
});

/// <summary>
/// The four reminders differ in what their payload holds: a building with a level, a building with
/// a troop, nothing, and a building alone.
/// </summary>
[SceneBuilder("Gallery.MissedBox")]
sealed class MissedBoxPage() : BoxPage(boxes => boxes.ShowMissedNotifications(
[
    Of(new() { buildingType = Shr.BuildingType.BuildingType_FARM, buildingLevel = 12 }, UiNotificationType.BuildingUpgradeFinished),
    Of(new() { buildingType = Shr.BuildingType.BuildingType_BARRACKS, troopId = Shr.TroopId.TroopId_TROOP_T1_DAMAGER },
        UiNotificationType.TroopProductionFinished),
    Of(new(), UiNotificationType.VisitorShipArrived),
    Of(new() { buildingType = Shr.BuildingType.BuildingType_OBELISK }, UiNotificationType.ObeliskShieldExpired),
]))
{
    // Builds a reminder from a payload. The type must be set first, because the headline, the
    // content and the bytes are all made from the payload afterwards. The bytes are stored as
    // Base64 text under the user data key.
    static Reminder Of(Shr.NotificationPayload payload, UiNotificationType type)
    {
        payload.notificationType = UiEnumHelper.Convert(type);
        return new(0, default, UiNotification.CreateHeadline(payload), UiNotification.CreateContent(payload),
            new() { [NotificationsManager.USER_DATA_KEY] = Convert.ToBase64String(payload.ToBytes()) });
    }
}

/// <summary>A message box over a picture of the city.</summary>
abstract class BoxPage(Action<UiMessageBoxManager> show) : SampleScreen
{
    protected override bool ClockRuns => false;

    protected override void Fill(SceneObject canvas)
    {
        canvas.Box("City").Add<RawImage>(i => i.Texture = BuiltIn.Load<Texture>("pictures/river_city"));
        var dialogs = canvas.DialogManager();
        var overlays = canvas.OverlayStack();
        var boxes = canvas.MessageBoxManager();
        // The three managers are created before this, since `UiIngame` takes references to them.
        UiScreenManager.Instance = new SampleScreens(canvas.Add<UiIngame>(i =>
        {
            i.m_dialogManager = dialogs;
            i.m_overlayStack = overlays;
            i.m_messageBoxManager = boxes;
        }));
        // Comes last, so that `UiScreenManager.Instance` is already set when the box is shown.
        canvas.Add<OpensAlone>(a => a.Fill = () => show(boxes));
    }
}
