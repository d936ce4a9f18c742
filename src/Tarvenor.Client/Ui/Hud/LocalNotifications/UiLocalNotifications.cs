using Tarvenor.Frame.Application;
using Tarvenor.Model.Notifications;
using Tarvenor.Ui.Framework.Popups;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.LocalNotifications;

/// <summary>Leads the player to what a clicked reminder is about, and lists those that fell due while the game was closed.</summary>
public sealed class UiLocalNotifications : UiServerDrivenView
{
    [Inject] public NotificationsManager NotificationsManager { get; set; }
    [Inject] public ExecuteNotificationSignal ExecuteNotificationSignal { get; set; }
    [Inject] public UiPopupAutoOpener PopupAutoOpener { get; set; }
    [Inject] public ApplicationModel Application { get; set; }

    /// <summary>Waits until the player is done with everything else that opens at the start.</summary>
    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (NotificationsManager.Missed.Count == 0 || !Application.InsideCity || Application.InSceneTransition || !PopupAutoOpener.CanOpen) return;
        MessageBox?.ShowMissedNotifications([.. NotificationsManager.Missed]);
        NotificationsManager.Missed.Clear();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        NotificationsManager.OnNotificationBackground += OnNotificationBackground;
        UpdateEventType(UiLogicEventType.OneSecondUpdate);
    }

    protected override void OnDestroyed()
    {
        NotificationsManager.OnNotificationBackground -= OnNotificationBackground;
        base.OnDestroyed();
    }

    void OnNotificationBackground(string id, Shr.NotificationPayload payload) => ExecuteNotificationSignal.Dispatch(payload);
}
