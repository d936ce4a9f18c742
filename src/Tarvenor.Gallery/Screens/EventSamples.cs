/*
 * Opens the dialogs for continuous and scheduled events with sample events. Choose puts an event
 * in place through SampleEvents, and OpenWith, where it is overridden, says which tab, stage and
 * league the dialog starts on. The scheduled event samples inherit both from ScheduledEventSample,
 * so most of them change just one of the two or the Tab that OpenWith reads.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Samples.Data;
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.ContinuousEvents;
using Tarvenor.Ui.Screens.ScheduledEvents;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.EventDetails")]
class EventDetailsSample : WindowSample<EventDetailsScene>
{
    protected override void Choose() => SampleEvents.Select();
}

[SceneBuilder("Dialog.EventDetails.Alliance")]
sealed class AllianceEventSample : EventDetailsSample
{
    /// <summary>
    /// Replaces the base choice instead of adding to it, so only the alliance event is selected
    /// here.
    /// </summary>
    protected override void Choose() => SampleEvents.Select(UiContinuousEventType.Alliance);
}

[Preview("Dialog.EventOverlay")]
sealed class EventOverlaySample : WindowSample<EventOverlayScene>
{
    protected override void Choose() => SampleEvents.Select();
}

[Preview("Dialog.ScheduledEvent")]
class ScheduledEventSample : WindowSample<ScheduledEventScene>
{
    /// <summary>
    /// Read by OpenWith, so a subclass reaches another tab by overriding this alone and keeps the
    /// same event, stage and league.
    /// </summary>
    protected virtual ScheduledEventTabType Tab => ScheduledEventTabType.Event;

    protected override void Choose() => SampleEvents.Schedule();

    protected override IDialogContext OpenWith() => new ScheduledEventContext { m_tabToShow = Tab, m_stageToShow = 1, m_leagueToShow = 1 };
}

[SceneBuilder("Dialog.ScheduledEvent.Upcoming")]
sealed class UpcomingEventSample : ScheduledEventSample
{
    /// <summary>
    /// Passes 40 hours where the base relies on the default, which moves the event into the future;
    /// the tab and the stage stay the same.
    /// </summary>
    protected override void Choose() => SampleEvents.Schedule(hours: 40);
}

/// <summary>The third of five stages, with five leagues and a long ranking.</summary>
[SceneBuilder("Dialog.ScheduledEvent.Halfway")]
sealed class HalfwayEventSample : ScheduledEventSample
{
    /// <summary>
    /// Swaps the whole provider instead of scheduling through SampleEvents, so the stages, leagues
    /// and ranking come from the fake.
    /// </summary>
    protected override void Choose() => UiView.Data.ScheduledEventDataProvider = new FakeScheduledEventDataProvider();
    /// <summary>
    /// Stages count from zero: 2 is the third of the five.
    /// </summary>
    protected override IDialogContext OpenWith() => new ScheduledEventContext { m_tabToShow = Tab, m_stageToShow = 2, m_leagueToShow = 2 };
}

[SceneBuilder("Dialog.ScheduledEvent.Rewards")]
sealed class EventRewardsSample : ScheduledEventSample
{
    protected override ScheduledEventTabType Tab => ScheduledEventTabType.Rewards;
}

[SceneBuilder("Dialog.ScheduledEvent.Leaderboard")]
sealed class EventLeaderboardSample : ScheduledEventSample
{
    protected override ScheduledEventTabType Tab => ScheduledEventTabType.LeaderBoard;
}

[SceneBuilder("Dialog.ScheduledEvent.History")]
sealed class EventHistorySample : ScheduledEventSample
{
    protected override ScheduledEventTabType Tab => ScheduledEventTabType.History;
}

[Preview("Overlay.ScheduledEventRewards")]
sealed class MilestoneRewardsSample : WindowSample<ScheduledEventRewardsScene>
{
    protected override void Choose() => SampleEvents.Schedule();
    /// <summary>
    /// The stage is named by its id here, whereas ScheduledEventContext takes a number.
    /// </summary>
    protected override IDialogContext OpenWith() =>
        new UiScheduledEventRewardsOverlay.OverlayContext { m_stageId = "STAGE_HARVEST", m_league = 1, m_selectedTier = 2 };
}

[Preview("Overlay.ScheduledEventHowToGetPoints")]
sealed class HowToGetPointsSample : WindowSample<HowToGetPointsScene>
{
    protected override void Choose()
    {
        SampleEvents.Schedule();
        // This dialog gets no context, so its stage comes from the shared view model. The event is
        // scheduled first, so that there is a stage to select.
        Get<UiScheduledEventViewModel>().SelectedStage = 0;
    }
}
