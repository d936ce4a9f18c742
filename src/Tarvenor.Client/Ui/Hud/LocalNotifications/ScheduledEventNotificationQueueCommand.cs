/*
 * Schedules a series of reminders from the stage times of the current event. Execute works out the
 * times and hands each to AddStageNotification, which stores the type and stage in fields before
 * it schedules. Type and CreatePayload read those fields, so they describe the reminder added
 * last. A remembered start time keeps repeated runs from scheduling the same event again.
 */
using Tarvenor.Ui.Data.Events;
using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Ui.Hud.LocalNotifications;

/// <summary>Reminds of the parts of an event: an hour before each begins, and when it ends.</summary>
public sealed class ScheduledEventNotificationQueueCommand : NotificationQueueCommand
{
    /// <summary>
    /// WHOLE_EVENT marks reminders that belong to no single stage; it also reaches the payload as
    /// eventStage -1.
    /// </summary>
    const int STAGE_UPCOMING_OFFSET_SECONDS = 3600, WHOLE_EVENT = -1;

    LocalNotificationType m_type;
    int m_stage;
    /// <summary>Of the event whose reminders are scheduled already. The command is pooled, so it is remembered until the logout.</summary>
    long m_lastStartTime = -1;

    [Inject] public IScheduledEventDataProvider ScheduledEventData { get; set; }

    /// <summary>
    /// The stage is added to the enum value so that stages get separate types: stage 2 gives the
    /// base value plus 2, and WHOLE_EVENT gives the base value minus 1.
    /// </summary>
    protected override LocalNotificationType Type => m_type + m_stage;

    public override void Execute()
    {
        int stages = ScheduledEventData.GetStageCount();
        // Without stages there is no start time to ask for, so the count is tested first. An event
        // is recognized by the start of stage 0 alone.
        if (stages == 0 || ScheduledEventData.GetStageStartTime(0) is var start && start == m_lastStartTime) return;
        m_lastStartTime = start;
        AddStageNotification(UiNotificationType.ScheduledEventUpcoming, WHOLE_EVENT, start - STAGE_UPCOMING_OFFSET_SECONDS);
        AddStageNotification(UiNotificationType.ScheduledEventStarted, WHOLE_EVENT, start);
        // Stage 0 begins with the event, which the two calls above cover, and the end of the last
        // stage is left to the call below. With 4 stages the loop handles 1 and 2; with 2 it does
        // not run.
        for (int stage = 1; stage < stages - 1; stage++)
        {
            AddStageNotification(UiNotificationType.ScheduledEventStageUpcoming, stage,
                ScheduledEventData.GetStageStartTime(stage) - STAGE_UPCOMING_OFFSET_SECONDS);
            AddStageNotification(UiNotificationType.ScheduledEventStageEnded, stage, ScheduledEventData.GetStageEndTime(stage));
        }
        if (stages > 1) AddStageNotification(UiNotificationType.ScheduledEventEnded, WHOLE_EVENT, ScheduledEventData.GetStageEndTime(stages - 1));
    }

    protected override Shr.NotificationPayload CreatePayload() => new() { eventId = ScheduledEventData.GetEventId() ?? "", eventStage = m_stage };

    static LocalNotificationType GetType(UiNotificationType type) => type switch
    {
        UiNotificationType.ScheduledEventUpcoming => LocalNotificationType.ScheduledEventUpcoming,
        UiNotificationType.ScheduledEventStarted => LocalNotificationType.ScheduledEventStarted,
        UiNotificationType.ScheduledEventEnded => LocalNotificationType.ScheduledEventEnded,
        UiNotificationType.ScheduledEventStageUpcoming => LocalNotificationType.ScheduledEventStageUpcoming,
        UiNotificationType.ScheduledEventStageEnded => LocalNotificationType.ScheduledEventStageEnded,
        _ => LocalNotificationType.Unknown,
    };

    /// <summary>
    /// The fields must be set before ScheduleNotification is called, since Type and CreatePayload
    /// take their values from them.
    /// </summary>
    void AddStageNotification(UiNotificationType type, int stage, long time)
    {
        (m_type, m_stage) = (GetType(type), stage);
        ScheduleNotification(type, time);
    }
}
