/*
 * Gives the reminder commands their common path: a subclass names its type and end time, and this
 * class turns the time into a delay, asks for the payload and hands texts and payload to the
 * notifications manager. Scheduling and cancelling share one id for each type and world.
 */
using System.Globalization;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Notifications;
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Hud.Banners;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Ui.Hud.LocalNotifications;

/// <summary>Schedules the reminder of something that will end while the player is away. It reads like the banner in the game.</summary>
public abstract class NotificationQueueCommand : Command
{
    const int WORLDS = 16;

    [Inject] public ServerTimeModel Time { get; set; }
    [Inject] public ICurrentWorldDataProvider CurrentWorldDataProvider { get; set; }
    [Inject] public IFeatureFlagDataProvider FeatureFlagDataProvider { get; set; }
    [Inject] public NotificationsManager NotificationsManager { get; set; }

    protected abstract LocalNotificationType Type { get; }

    /// <summary>
    /// World 3 and type 5 give 3 + 16 * 5 = 83. World numbers must span no more than 16 values, or
    /// two types would share an id.
    /// </summary>
    string NotificationId => Math.Min(CurrentWorldDataProvider.GetWorldNumericId() + WORLDS * (int)Type, NotificationsManager.LAST_LOCAL_NOTIFICATION_ID)
        .ToString(CultureInfo.InvariantCulture);

    protected abstract Shr.NotificationPayload CreatePayload();

    /// <summary>
    /// No change counts as time 0, which cancels.
    /// </summary>
    protected void ScheduleNotification(UiNotificationType type, Resp.DelayedValueChange? change) => ScheduleNotification(type, change?.doneAt ?? 0);

    /// <param name="doneAt">On the server's clock. 0 cancels the reminder; a time that has just passed leaves it as it is.</param>
    protected void ScheduleNotification(UiNotificationType type, long doneAt)
    {
        if (doneAt < 1)
        {
            CancelScheduledNotification();
            return;
        }
        long delay = doneAt - Time.CurrentTime;
        // An end at 1000 seen at 990 gives 10. The upper bound keeps the cast to int from
        // overflowing.
        if (delay is < 1 or > int.MaxValue) return;
        var payload = CreatePayload();
        // Set before the texts are made, since they are built from the payload.
        payload.notificationType = UiEnumHelper.Convert(type);
        NotificationsManager.ScheduleNotification(
            NotificationId, (int)delay, UiNotification.CreateHeadline(payload), WithWorld(UiNotification.CreateContent(payload)), payload);
    }

    protected void CancelScheduledNotification() => NotificationsManager.CancelScheduledNotification(NotificationId);

    string WithWorld(string text) =>
        FeatureFlagDataProvider.IsMultiWorldSelectionActive() && CurrentWorldDataProvider.GetWorldDisplayName() is { Length: > 0 } world
            ? $"[#{CurrentWorldDataProvider.GetWorldNumericId()} {world}]: {text}" : text;
}
