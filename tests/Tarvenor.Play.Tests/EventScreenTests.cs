/*
 * Plays the event screens with a whole client and server, both reached through one PlayRig that
 * every test gets anew. A test enters the city first, then brings the server into a known state by
 * a command or by work handed to Let, opens a dialog and waits until the view has followed. The
 * static UiView leads to the dialogs, the data providers and the action bar of the running client.
 * The helpers at the end open the list of events and its tabs, earn points, and find the rows that
 * are active in the scene.
 */
using Tarvenor.Model.Buildings;
using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Model.Items;
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Model.Tasks;
using Tarvenor.Server.Services.Contests;
using Tarvenor.Server.Services.Events;
using Tarvenor.Server.Services.Reports;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.ContinuousEvents;
using Tarvenor.Ui.Screens.Leaderboards;
using Tarvenor.Ui.Screens.Reports.Modules;
using Tarvenor.Ui.Screens.ScheduledEvents;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Vocabulary;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Vocabulary.UiActionButtonType;

namespace Tarvenor.Play.Tests;

/// <summary>Tests events, from the floater in the city to the last stage.</summary>
public sealed class EventScreenTests : IDisposable
{
    /// <summary>
    /// FARM is a building slot, the other two are seconds. STAGE is both the length given to the
    /// server and the limit when waiting for a stage to end.
    /// </summary>
    const int FARM = 25, STAGE = 100, HOUR = 3600;

    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    /// <summary>
    /// The query runs again at each use, so an assertion sees the bar as it is then. Hidden or
    /// disabled buttons are left out, and comparing with a list checks the order too.
    /// </summary>
    static IEnumerable<UiActionButtonType> Tabs =>
        UiView.ActionBar!.GetActionButtons().Where(button => button.IsActiveAndEnabled).Select(button => button.GetAction());

    [Fact]
    public void Scheduled_event_is_played_from_its_announcement_to_the_history()
    {
        _play.PlayUntilCity();
        OpenEvents();
        _play.Click("To the event");
        _play.WaitFor(DialogType.ScheduledEvent);
        Assert.Equal([ScheduledEventEvent, ScheduledEventHistory], Tabs);
        Assert.True(_play.Sees("Stage starts in"));

        // The stages change while the screen is open.
        _play.Command("events/start", ("eventId", "EVENT_RIVER_GAMES"), ("stageSeconds", STAGE));
        _play.Until(() => _play.Sees("Stage ends in"), "the first stage");
        // Leaderboard and rewards join the two earlier tabs only now that a stage is running.
        Assert.Equal([ScheduledEventEvent, ScheduledEventLeaderBoard, ScheduledEventRewards, ScheduledEventHistory], Tabs);
        Build();
        // The view holds the points as text, hence the comparison with a string.
        _play.Until(() => _play.Seen<UiScheduledEventProgressBar>().m_progress.m_progressValues.m_valueA.Value == "100", "the points of a farm");
        // Part of the stage has passed already, so its full length is enough as a limit.
        _play.RunUntil(() => _play.Sees("Stage completed"), STAGE, "the end of the stage");
        _play.Click("Harvest");
        _play.Until(() => _play.Sees("Gather resources"), "what to do in the second stage");

        Open(ScheduledEventLeaderBoard);
        _play.Click("Total");
        _play.Click("100 points");              // scrolls down to the player's own rank
        _play.Until(() => Ranked.Any(row => row.m_playerName.m_name.Value == UiView.Data.PlayerDataProvider.GetName()), "the player among his neighbours");
        Open(ScheduledEventRewards);
        _play.Until(() => _play.Sees("Rank 1"), "what the best get");
        // The limit of 500 seconds counts from here, after the first stage is over.
        _play.RunUntil(() => UiView.Data.ScheduledEventDataProvider.IsEnded(), 5 * STAGE, "the end of the event");
        Open(ScheduledEventEvent);
        _play.Until(() => _play.Sees("Stage completed"), "that all stages are over");
        Open(ScheduledEventHistory);
        // A row counts only with a name of more than three characters, so rows with empty texts do
        // not end the wait.
        _play.Until(() => Ranked.Any(row => row.m_playerName.m_name.Value.Length > 3), "the players of the last event");
        _play.Rig.Click(Ranked.First());
        _play.WaitFor(DialogType.PlayerProfile);
        // The way back has two steps: from the profile to the event, where the history must still
        // be open, and from there to the list.
        UiView.DialogManager!.GoBack();
        _play.WaitFor(DialogType.ScheduledEvent);
        Assert.True(_play.Sees("Past events"));
        UiView.DialogManager!.GoBack();
        _play.WaitFor(DialogType.Affairs);
        _play.Run(2);
        Assert.False(_play.Seen<UiScheduledEventAffairsEntry>().m_time.SceneObject.ActiveInHierarchy);      // "Finished", without "0s"
        Assert.Empty(_play.Rig.Errors);
    }

    [Fact]
    public void The_way_back_leads_to_the_tab_that_was_open()
    {
        _play.PlayUntilCity();
        _play.Command("events/start", ("eventId", "EVENT_RIVER_GAMES"), ("stageSeconds", 3_600));
        OpenEvents();
        _play.Click("To the event");
        _play.WaitFor(DialogType.ScheduledEvent);
        Open(ScheduledEventLeaderBoard);
        _play.Click("Total");
        var view = _play.Get<UiScheduledEventViewModel>();
        int total = view.SelectedStage;
        // The event screen is closed by this, so going back has to open it again with its former
        // tab and stage.
        DialogType.Payment.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Payment);
        UiView.DialogManager!.GoBack();
        _play.WaitFor(DialogType.ScheduledEvent);
        // Both are read from the view model fetched before the detour. The stage is compared with
        // the number noted then, so the test need not know which index "Total" has.
        Assert.Equal((ScheduledEventTabType.LeaderBoard, total), (view.SelectedTab, view.SelectedStage));
    }

    [Fact]
    public void The_points_of_each_stage_are_read_from_the_top()
    {
        _play.PlayUntilCity();
        _play.Command("events/start", ("eventId", "EVENT_RIVER_GAMES"), ("stageSeconds", 3_600));
        OpenEvents();
        _play.Click("To the event");
        _play.WaitFor(DialogType.ScheduledEvent);
        // Two stages are needed, because the second round finds out whether the list kept the
        // position in which the first one left it.
        foreach (string stage in new[] { "Hunt", "Battle" })
        {
            _play.Click(stage);
            _play.Click("How to get points");
            _play.Run(1);
            var scroll = _play.Seen<UiScheduledEventHowToGetPointsList>().SceneObject.GetInParents<ScrollView>()!;
            Assert.Equal(1, scroll.VerticalPosition);
            // Position 1 is the top and 0 the bottom. Without this scroll the next round would
            // find the list at the top in any case.
            scroll.VerticalPosition = 0;
            // The explanation lies over the screen and has to go before the next stage is clicked.
            UiView.OverlayStack!.Pop();
            _play.Run(1);
        }
    }

    [Fact]
    public void Points_for_a_daily_event_show_at_once_and_its_end_closes_the_details()
    {
        // The game begins at noon, so 43,200 - 120 = 43,080 seconds lead to 23:58. This comes
        // before the login, so that the client starts with the evening's events.
        _play.Clock.Advance(12 * HOUR - 120);         // Constructions earn points in the evening, and all daily events end at midnight.
        _play.PlayUntilCity();
        OpenEvents();
        _play.Click("Under construction");
        _play.WaitFor(DialogType.EventDetails);
        Build();
        _play.Until(() => _play.Seen<UiContinuousEvent>().m_progress.m_progressValues.m_valueA.Value == "100", "the points of a farm");
        // Nothing is clicked here; the end of the event alone must lead back. At most 120 seconds
        // remain until midnight, and 150 reach beyond it.
        _play.RunUntil(() => UiView.DialogManager!.GetCurrentDialogType() == DialogType.Affairs, 150, "back in the list of events");
        _play.Run(2);
        Assert.False(_play.Sees("Under construction"));
        Assert.Empty(_play.Rig.Errors);
    }

    [Fact]
    public void Report_of_a_milestone_leads_to_its_event()
    {
        _play.Clock.Advance(11 * HOUR);
        _play.PlayUntilCity();
        List<ContinuousEventIdentifier> running = [];
        UiView.Data.ContinuousEventsDataProvider.GetRunningEvents(running);
        // GetRunningEvents fills the list it is given. The last entry is taken, so at least one
        // event has to run at this hour, 23:00.
        var id = running[^1];
        long me = _play.PlayerId;
        // The report is put straight into the server's book, and push lets it reach the client.
        // UiEnumHelper converts only from the server's type to the client's here, so the type is
        // found by trying all values until one converts to that of the event; First throws if none
        // does.
        _play.Let(push => _play.Server.Get<ReportBook>().Add(me, OtherDrafts.GameEvent(new()
        {
            eventId = id.m_eventId,
            startHour = id.m_startHourOfDay,
            type = Enum.GetValues<Resp.GameEventType>().First(type => UiEnumHelper.Convert(type) == id.m_eventType),
            scheduleType = id.m_scheduleType,
        }), push));
        _play.OpenNewestReport();
        _play.Rig.Click(_play.Seen<UiReportContinuousEvent>().m_gotoButton);
        _play.WaitFor(DialogType.EventDetails);
        Assert.Equal(id, UiView.SelectionModel.SelectedEvent);
    }

    /// <summary>Once during a stage of the scheduled event, and once in a daily event.</summary>
    [Fact]
    public void Reached_milestones_are_ticked_off_at_once_and_bring_their_rewards()
    {
        // Nine hours after noon it is 21:00, when the daily event for constructions runs beside
        // the scheduled one.
        _play.Clock.Advance(9 * HOUR);
        _play.PlayUntilCity();
        _play.Command("events/start", ("eventId", "EVENT_RIVER_GAMES"), ("stageSeconds", HOUR));
        OpenEvents();
        _play.Click("To the event");
        _play.WaitFor(DialogType.ScheduledEvent);
        // The pattern needs at least one milestone and the first without its tick. Otherwise a
        // tick seen later would prove nothing.
        _play.Until(() => Milestones is [{ m_checkmark.SceneObject.ActiveInHierarchy: false }, ..], "shown milestones that are far away");
        int items = CountItems();
        // These deeds count for both events, so the daily event below needs no points of its own.
        BuildMany();
        _play.Until(() => Milestones[0].m_checkmark.SceneObject.ActiveInHierarchy, "told of the first milestone");
        Assert.True(CountItems() > items);

        UiView.DialogManager!.GoBack();
        _play.WaitFor(DialogType.Affairs);
        _play.Click("Under construction");
        _play.WaitFor(DialogType.EventDetails);
        _play.Until(() => Tiers is [{ m_optionalCheckMark.SceneObject.ActiveInHierarchy: true }, ..], "told of the first tier");
        Assert.Empty(_play.Rig.Errors);
    }

    [Fact]
    public void Tiers_of_an_alliance_s_event_are_ticked_off_for_players_without_an_alliance_too()
    {
        _play.PlayUntilCity();
        List<ContinuousEventIdentifier> running = [];
        UiView.Data.ContinuousEventsDataProvider.GetRunningEvents(running);
        // The player has just begun and belongs to no alliance, yet his own points must tick off
        // the tiers.
        var id = running.Find(each => each.m_eventType == UiContinuousEventType.Alliance);
        long me = _play.PlayerId;
        // The points go directly into the contest, under the action that belongs to the event. 600
        // must reach the first tier but not the second, as the last assertion expects.
        _play.Let(_ => _play.Server.Get<ContestBook>().Count(me, EventChapter.ActionOf(id.m_eventId), points: 600));
        // The dialog is opened without a context, so the event has to be selected beforehand.
        UiView.SelectionModel.SelectedEvent = id;
        DialogType.EventDetails.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.EventDetails);
        Assert.Equal([true, false], SeenRows<UiContinuousEventsRewardEntry>().Take(2).Select(tier => tier.m_checkMark.SceneObject.ActiveInHierarchy));
    }

    [Theory]
    [InlineData(ScheduledEventTabType.Event)]
    [InlineData(ScheduledEventTabType.LeaderBoard)]
    public void The_player_s_league_is_shown_however_late_it_is_known(ScheduledEventTabType tab)
    {
        _play.PlayUntilCity();
        _play.Command("city/max_city");
        _play.Command("events/start", ("eventId", "EVENT_RIVER_GAMES"), ("stageSeconds", HOUR));
        // The answer that tells the league is held back before the dialog opens, and goes out only
        // at SetResult.
        var answer = _play.Delay("playerinfo/global");
        DialogType.ScheduledEvent.OpenDialog(new ScheduledEventContext { m_tabToShow = tab, m_stageToShow = 0 }, closeOthers: true);
        _play.WaitFor(DialogType.ScheduledEvent);
        _play.Run(1);
        // -1 means that the league is not known yet. This proves that the screen really opened too
        // early.
        Assert.Equal(-1, UiView.Data.ScheduledEventDataProvider.GetLeague());
        answer.SetResult();
        // Each tab has its own sign of a known league: milestones on the event tab, ranked players
        // on the leaderboard.
        _play.Until(() => tab == ScheduledEventTabType.Event ? Milestones.Length > 0 : Ranked.Any(), "shown the league");
        Assert.Equal(UiView.Data.ScheduledEventDataProvider.GetLeague(), _play.Get<UiScheduledEventViewModel>().SelectedLeague);
        Assert.False(UiView.MessageBox!.Box.IsOpen);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void A_click_on_the_own_rank_leads_to_it_from_any_league(int league, bool onBadge)
    {
        _play.PlayUntilCity();
        _play.Command("events/start", ("eventId", "EVENT_RIVER_GAMES"), ("stageSeconds", HOUR));
        // The points are earned before the screen opens, so the player already has a rank to click
        // on.
        BuildMany();
        DialogType.ScheduledEvent.OpenDialog(
            new ScheduledEventContext { m_tabToShow = ScheduledEventTabType.LeaderBoard, m_stageToShow = 0, m_leagueToShow = league }, closeOthers: true);
        _play.WaitFor(DialogType.ScheduledEvent);
        _play.Run(3);
        var own = _play.Seen<UiScheduledEventRankInfo>();
        _play.Rig.Click(onBadge ? own.m_rankElement : own.m_points);
        _play.Run(5);
        // Ranked holds only active rows, so the player's name is found only if the list of his
        // league was opened and scrolled to him.
        Assert.Contains(Ranked, row => row.m_playerName.m_name.Value == UiView.Data.PlayerDataProvider.GetName());
    }

    UiScheduledEventProgressBarMilestone[] Milestones => SeenRows<UiScheduledEventProgressBarMilestone>();
    UiContinuouEventTierMarkerEntry[] Tiers => SeenRows<UiContinuouEventTierMarkerEntry>();

    /// <summary>
    /// Searches the scene at each use and keeps the order of the search, which need not be that of
    /// the ranks.
    /// </summary>
    IEnumerable<UiGenericLeaderboardEntry> Ranked => _play.Rig.FindAll<UiGenericLeaderboardEntry>().Where(row => row.SceneObject.ActiveInHierarchy);

    /// <summary>
    /// Sorted by index, because callers take the first row for the first milestone or tier. The
    /// array is a snapshot; waiting conditions therefore call this again each time.
    /// </summary>
    T[] SeenRows<T>() where T : UiListEntry => [.. _play.Rig.FindAll<T>().Where(row => row.SceneObject.ActiveInHierarchy).OrderBy(row => row.Index)];

    /// <summary>
    /// Adds up amounts, not kinds: three of one item and two of another make 5. So a reward also
    /// shows if the player already had that item.
    /// </summary>
    int CountItems()
    {
        var items = _play.Get<ItemsModel>();
        return items.GetAvailableItemTypes().Sum(id => items.GetItem(id)!.amount);
    }

    /// <summary>Builds thirty buildings, which earns more points than the first rewards require.</summary>
    void BuildMany()
    {
        long player = _play.PlayerId;
        // The deeds are counted on the server only; no building in the city changes.
        _play.Let(_ =>
        {
            for (int i = 0; i < 30; i++) _play.Server.Get<DeedBook>().Build(player, isNew: true);
        });
    }

    void OpenEvents()
    {
        _play.Run(1);
        _play.Rig.Click(_play.Seen<UiEventFloater>());
        _play.WaitFor(DialogType.Affairs);
    }

    /// <summary>
    /// The tab must be in the action bar at this moment. The first second lets the bar settle, the
    /// second one lets the new tab fill.
    /// </summary>
    void Open(UiActionButtonType tab)
    {
        _play.Run(1);
        _play.Rig.Click(UiView.ActionBar!.GetButton(tab)!);
        _play.Run(1);
    }

    /// <summary>
    /// Upgrades the farm through the service instead of the screens. The half second lets the order
    /// reach the server, since finish_all can only complete work that has begun there.
    /// </summary>
    void Build()
    {
        long queue = _play.Get<TasksModel>().GetDefaultQueueId(Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE);
        _play.Get<IBuildingsService>().Upgrade(FARM, UiBuildingType.Farm, premiumCost: 0, queue);
        _play.Run(0.5);
        _play.Command("clock/finish_all");
    }
}
