/*
 * Checks for a wide range of screens that scroll position, selection and tabs survive a detour to
 * another dialog, but not a fresh opening. The first test takes its screens from s_screens, where
 * each entry holds three functions: Open, Change and Look. The second goes through all of
 * AnyScreen and each building, and scrolls whatever can be scrolled. Both compare the same states:
 * at first, as left, after coming back, and after opening anew. An Open function therefore runs
 * twice in one game and must lead to the same first state both times.
 */
using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Server.Services.Mails;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Actions;
using Tarvenor.Ui.Screens.Alliances.Donations;
using Tarvenor.Ui.Screens.Alliances.Gifts;
using Tarvenor.Ui.Screens.Alliances.Members;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Ui.Screens.Chats;
using Tarvenor.Ui.Screens.ContinuousEvents;
using Tarvenor.Ui.Screens.DailyTasks;
using Tarvenor.Ui.Screens.GuardianStages;
using Tarvenor.Ui.Screens.Mails;
using Tarvenor.Ui.Screens.Marches;
using Tarvenor.Ui.Screens.Modifiers;
using Tarvenor.Ui.Screens.Parades;
using Tarvenor.Ui.Screens.Reports;
using Tarvenor.Ui.Screens.ScheduledEvents;
using Tarvenor.Ui.Screens.Temples;
using Tarvenor.Ui.Screens.Troops;
using Tarvenor.Ui.Screens.Watchtowers;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Who comes back to a screen finds it as he has left it. Who opens it anew does not.</summary>
public sealed class WayBackTests : IDisposable
{
    /// <summary>
    /// The size decides whether a list has more than fits. The amounts of members, gifts and text
    /// below have to exceed it, or there is nothing to scroll.
    /// </summary>
    readonly PlayRig _play = new(1280, 720);

    public void Dispose() => _play.Dispose();

    /// <summary>For each screen: how it is opened, what the player does there, and what he sees of that.</summary>
    static readonly Dictionary<string, (Action<PlayRig> Open, Action<PlayRig> Change, Func<PlayRig, object> Look)> s_screens = new()
    {
        ["research tree"] = Scrolled(
            _ =>
            {
                // The slot must be selected before the dialog opens, because the dialog of a
                // building works on the current selection.
                Select(UiBuildingType.TempleOfWar);
                UiBuildingType.TempleOfWar.OpenDialog(closeOthers: true);
            },
            play => play.Seen<UiDivinePowerList>().m_scroll),
        ["table of levels"] = Scrolled(
            _ =>
            {
                Select(UiBuildingType.Palace);
                DialogType.BuildingModifierList.OpenDialog(closeOthers: true);
            },
            play => play.Seen<UiBuildingModifierList>().m_parentScrollRect!),
        ["daily tasks"] = Scrolled(
            _ => DialogType.Affairs.OpenDialog(new AffairsContext(AffairsSubscreen.DailyRewards), closeOthers: true),
            play => play.Seen<UiDailyRewardsTaskList>().GetInParents<ScrollView>()!),
        ["bonuses"] = Scrolled(_ => DialogType.Modifiers.OpenDialog(closeOthers: true), play => play.Seen<UiModifierOverviewList>().m_parentScrollRect!),
        ["opened report"] = Scrolled(play => OpenNewest(play, UiActionButtonType.MailTabReports), play => play.Seen<UiReport>().m_scrollerResetter.m_target),
        ["opened mail"] = Scrolled(
            play =>
            {
                // The mail has sixty lines, so that it has to be scrolled. It is added on the
                // server under the player's id and pushed to the client, and then opened from the
                // list like any other.
                long me = play.PlayerId;
                play.Let(push => play.Server.Get<MailBook>().Add(me, new()
                {
                    header = new() { sender = new() { id = 1_000, name = "Ani" }, subject = "Who may join", type = Shr.MessageType.MAIL },
                    body = string.Join('\n', Enumerable.Range(1, 60)),
                }, push));
                OpenNewest(play, UiActionButtonType.MailTabMessages);
            },
            play => play.Seen<UiReportDialog>().m_scrollerResetters[0].m_target),
        ["gifts"] = Scrolled(
            play =>
            {
                // Tops the gifts up to 20, so the second opening need not add more. The loop ends
                // because the client's count rises with the commands; it would go on for ever if
                // that count stood still.
                while (UiView.Data.AllianceDataProvider.GetTotalGiftsCount() < 20)
                    play.Command("alliance/addgift", ("giftName", "ALLIANCEGIFT_KILLREWARD_MONSTER_ASSASSIN_FELINE_1"), ("expiresInSeconds", 3600));
                DialogType.Alliances.OpenDialog(new AllianceContext(AllianceSubScreenType.AllianceGifts), closeOthers: true);
            },
            play => play.Seen<UiAllianceGiftsList>().m_scrollRect),
        ["donors"] = Scrolled(
            play =>
            {
                play.Command("alliance/fill", ("members", 30));
                DialogType.AllianceLeaderboard.OpenDialog(
                    new AllianceLeaderboardContext(UiAllianceLeaderboard.AllianceLeaderboardTabType.Rankings), closeOthers: true);
            },
            play => play.Seen<UiAllianceLeaderboardList>().m_parentScrollRect!),
        ["chat"] = Scrolled(
            play =>
            {
                var neighbour = new ChatNeighbour(play.Server);
                // Nine messages of a hundred words each overflow the chat. Another nine are
                // written on the second opening.
                for (int line = 0; line < 9; line++) neighbour.Write(string.Join(' ', Enumerable.Repeat("sand", 100)));
                DialogType.Chat.OpenDialog(closeOthers: true);
                play.WaitFor(DialogType.Chat);
                play.Rig.Click(play.Seen<UiChatDialog>().m_global);
            },
            play => play.Seen<UiChatList>().m_scrollRect),
        ["best troops"] = Scrolled(
            play =>
            {
                play.Command("city/research_divine_power_to", new Req.DivinePower { id = "DP_TROOP_T4_DAMAGER", level = 1 });
                Select(UiBuildingType.Barracks);
                UiBuildingType.Barracks.OpenDialog(closeOthers: true);
            },
            play => play.Seen<UiTierCategoryList>().m_parentScrollRect!),
        ["chosen member"] = (
            _ => DialogType.Alliances.OpenDialog(new AllianceContext(AllianceSubScreenType.AllianceMembers), closeOthers: true),
            play => play.Rig.Click(play.Rig.FindAll<UiAllianceMemberEntry>().First(row => row is { Index: 1, SceneObject.ActiveInHierarchy: true })),
            play => play.Seen<UiAllianceMembersList>().GetSelectedIndex()),
        ["chosen march"] = (
            play =>
            {
                // Two armies are needed, because the player chooses the entry with index 1, the
                // second one.
                for (int army = 0; army < 2; army++) play.Command("march/attack_me", ("seconds", 600));
                DialogType.Marches.OpenDialog(closeOthers: true);
            },
            play => play.Rig.Click(play.Seen<UiMarchList>().GetEntry(1)!),
            play => play.Seen<UiMarchList>().GetSelectedIndex()),
        ["rewards of an event"] = Scrolled(
            _ =>
            {
                List<ContinuousEventIdentifier> events = [];
                UiView.Data.ContinuousEventsDataProvider.GetRunningEvents(events);
                // The dialog shows the event that is selected, so this comes first. It takes for
                // granted that at least one event is running; an empty list would throw here.
                UiView.SelectionModel.SelectedEvent = events[0];
                DialogType.EventDetails.OpenDialog(closeOthers: true);
            },
            play => play.Seen<UiContinuousEventsRewardsList>().GetInParents<ScrollView>()!),
        ["ranking of an event"] = Scrolled(
            play =>
            {
                // Keeps the second opening from starting the event and moving the clock again. The
                // stage lasts 7,200 seconds and 3,600 are skipped, so half of it is left for both
                // openings.
                if (!UiView.Data.ScheduledEventDataProvider.IsRunning())
                {
                    play.Command("events/start", ("eventId", "EVENT_RIVER_GAMES"), ("stageSeconds", 7_200));
                    play.Command("clock/advance", ("seconds", 3_600));          // the others have got points
                }
                DialogType.ScheduledEvent.OpenDialog(
                    new ScheduledEventContext { m_tabToShow = ScheduledEventTabType.LeaderBoard, m_stageToShow = 0 }, closeOthers: true);
            },
            play => play.Seen<UiScheduledEventLeaderboardList>().GetInParents<ScrollView>()!),
        ["targets near the city"] = Scrolled(
            play =>
            {
                play.Change(world =>
                {
                    int level = 0;          // at most two of the same level are proposed
                    // Gives the grounds the levels 1, 2, 3 and so on, so that no two are alike.
                    // ToArray fixes the selection before the rows in the table are edited.
                    foreach (var ground in world.Table<MapThingRow>().All.Where(thing => thing.Kind == MapThingKind.FarmingGround).ToArray())
                        world.Table<MapThingRow>().Edit(ground).Level = ++level;
                });
                // Tells the watchtower which kind of target to propose, so it must be set before
                // the dialog opens.
                UiView.SelectionModel.SelectedWatchtowerMode = WmEntityType.FarmingGround;
                DialogType.Watchtower.OpenDialog(closeOthers: true);
            },
            play => play.Seen<UiAffairsProposedTargetsList>().m_scrollView),
        ["parade ground"] = (
            _ => DialogType.ParadeGround.OpenDialog(new ParadeGroundContext(ParadeGroundTabType.Main), closeOthers: true),
            play => play.Rig.Click(play.Seen<UiParadeGroundTabList>().m_siegeButton),
            play => play.Seen<UiParadeGroundTabList>().m_siegeButton.IsOn),
        ["details of a troop"] = (
            _ => DialogType.ParadeGround.OpenDialog(new ParadeGroundContext(ParadeGroundTabType.Main), closeOthers: true),
            play => play.Rig.Click(play.Rig.FindAll<UiParadeTroopEntry>().First(troop => troop.SceneObject.ActiveInHierarchy)),
            play => (play.Seen<UiParadeGroundDialog>().m_details.ActiveSelf, HasArrow: UiView.TopBar!.m_buttonImage.Sprite == UiView.TopBar.m_backImage)),
        ["donors' ranking"] = (
            _ => DialogType.AllianceLeaderboard.OpenDialog(
                new AllianceLeaderboardContext(UiAllianceLeaderboard.AllianceLeaderboardTabType.Rankings), closeOthers: true),
            play => play.Rig.Click(UiView.ActionBar!.GetButton(UiActionButtonType.AllianceLeaderBoardRewards)!),
            play => play.Seen<UiAllianceLeaderboard>().m_tabRewards.ActiveSelf),
        ["guardian"] = (
            _ => DialogType.Guardian.OpenDialog(closeOthers: true),
            play => play.Click("Skills"),
            play => play.Seen<UiGuardianTabs>().Current),
    };

    /// <summary>
    /// Pairs the name of each building with a function that selects and opens it. The variable of
    /// the query is new for each element, so each function keeps its own building.
    /// </summary>
    static readonly (string Name, Action Open)[] s_buildings =
    [
        .. from building in Enum.GetValues<UiBuildingType>()
           where building != UiBuildingType.Invalid
           select ($"{building}", (Action)(() =>
           {
               Select(building);
               building.OpenDialog(closeOthers: true);
           })),
    ];

    /// <summary>
    /// Hands out the names alone; the test looks the functions up by name. Each screen thus becomes
    /// a test case of its own that can be read in the results.
    /// </summary>
    public static TheoryData<string> Screens => [.. s_screens.Keys];

    [Theory]
    [MemberData(nameof(Screens))]
    public void Screens_stay_as_they_were_left_only_for_whoever_comes_back(string screen)
    {
        _ = new Surprises(_play);
        // Troops and reports have to be there before the screen opens, since some of the lists are
        // filled from them.
        _play.Command("troops/set", new Req.TroopDataList { troops = [new() { troopId = Shr.TroopId.TroopId_TROOP_T1_DAMAGER, amount = 50 }] });
        _play.Command("reports/seed_all");
        var (open, change, look) = s_screens[screen];
        open(_play);
        _play.Run(1.5);
        object first = look(_play);
        change(_play);
        _play.Run(1);
        object left = look(_play);
        // Guards the comparisons below: if the change had no effect, "as left" and "as new" would
        // be the same, and the test would prove nothing.
        Assert.NotEqual(first, left);

        // The first way back: another dialog takes the place of the screen, and Escape leads back
        // to it. What the player did must still be there.
        DialogType.Payment.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Payment);
        _play.Rig.Key(Key.Escape);
        _play.Run(1.5);
        Assert.Equal(left, look(_play));

        // The second way: after CloseAll there is nothing to come back to, so opening has to show
        // the first state again.
        UiView.DialogManager!.CloseAll(immediate: true);
        _play.Run(1);
        open(_play);
        _play.Run(1.5);
        Assert.Equal(first, look(_play));
    }

    /// <summary>New dialogs are covered without a change here.</summary>
    [Fact]
    public void Every_list_begins_anew_for_whoever_opens_it_and_stays_for_whoever_comes_back()
    {
        _ = new Surprises(_play);
        Req.TroopDataList troops = new();
        // Picks the troops by a part of their name, so new values that follow the same pattern are
        // included.
        foreach (var troop in Enum.GetValues<Shr.TroopId>().Where(troop => $"{troop}".Contains("TROOP_T")))
            troops.troops.Add(new() { troopId = troop, amount = 50 });
        _play.Command("troops/set", troops);
        _play.Command("troops/injuretroops", troops);
        _play.Command("alliance/fill", ("members", 30));
        _play.Command("mail/seed", ("count", 30));
        List<string> faults = [];
        // Counts the screens that were really tested, for the last assertion.
        int scrollable = 0;
        foreach (var (name, open) in AnyScreen.All.Concat(s_buildings))
        {
            if (name == $"{DialogType.Payment}") continue;          // the other screen, from which the player comes back
            var lists = Open(open);
            float[] first = Look(lists);
            // Halfway is neither the top nor the bottom, so it differs from where a list starts at
            // either end.
            foreach (var list in lists) list.VerticalPosition = 0.5f;
            _play.Run(1);
            float[] left = Look(lists);
            // Nothing has moved, because all fits or there is no list. Such a screen has no
            // position to keep and is skipped.
            if (left.SequenceEqual(first)) continue;
            scrollable++;
            DialogType.Payment.OpenDialog(closeOthers: true);
            _play.WaitFor(DialogType.Payment);
            UiView.DialogManager!.GoBack();
            _play.Run(1.5);
            // Must be read before the next line, which closes the dialog and opens it anew.
            float[] back = Look(lists);
            // The result is not used: both checks read the scroll views collected at the first
            // opening, and so rely on the dialog keeping them from one opening to the next.
            Open(open);
            if (!back.SequenceEqual(left)) faults.Add($"{name} does not stay where it was left");
            if (!Look(lists).SequenceEqual(first)) faults.Add($"{name} does not begin anew");
        }
        _play.Rig.Errors.Clear();           // some dialogs complain that nothing is selected
        Assert.True(faults.Count == 0, string.Join('\n', faults));
        // Without this, the test would also pass if no list could be scrolled at all, for instance
        // because the commands above had filled nothing.
        Assert.True(scrollable > 15, $"only {scrollable} screens had more than fits");
    }

    /// <summary>Returns what can be scrolled up and down in the dialog.</summary>
    List<ScrollView> Open(Action open)
    {
        // Closes all dialogs first, so that the opening counts as a new one and not as a return.
        UiView.DialogManager!.CloseAll(immediate: true);
        _play.Run(0.5);
        open();
        _play.Run(1.5);
        List<ScrollView> lists = [];
        // A screen that opens no dialog leaves the list empty. The caller then compares two empty
        // arrays, finds them equal and goes on to the next screen.
        UiView.DialogManager.GetCurrentDialog()?.Dialog?.SceneObject.GetAllInChildren(lists);
        return lists.FindAll(list => list.Vertical);
    }

    /// <summary>
    /// Rounds to one decimal, so that a small drift does not count: 0.52 and 0.5 are the same, 0.5
    /// and 1 are not.
    /// </summary>
    static float[] Look(List<ScrollView> lists) => [.. lists.Select(list => MathF.Round(list.VerticalPosition, 1))];

    /// <summary>
    /// Makes an entry for a screen whose state is its scroll position. The list is looked up again
    /// at each call, not kept, so it is the one on display even after the screen was rebuilt. The
    /// first position must not itself round to 0.5, or the change would go unnoticed.
    /// </summary>
    static (Action<PlayRig> Open, Action<PlayRig> Change, Func<PlayRig, object> Look) Scrolled(Action<PlayRig> open, Func<PlayRig, ScrollView> list) =>
        (open, play => list(play).VerticalPosition = 0.5f, play => MathF.Round(list(play).VerticalPosition, 1));

    static void Select(UiBuildingType building) => UiView.SelectionModel.SelectSlot(UiView.Data.BuildingDataProvider.GetSlotId(building));

    /// <summary>
    /// Chooses the box in the mail dialog and opens the first row on display, which is taken for
    /// the newest. Messages and reports both end in the report dialog, so one wait serves both. The
    /// second before the click lets the rows of the chosen box appear.
    /// </summary>
    static void OpenNewest(PlayRig play, UiActionButtonType box)
    {
        DialogType.Mail.OpenDialog(closeOthers: true);
        play.WaitFor(DialogType.Mail);
        play.Rig.Click(UiView.ActionBar!.GetButton(box)!);
        play.Run(1);
        play.Rig.Click(play.Rig.FindAll<UiMailEntry>().First(row => row.SceneObject.ActiveInHierarchy).m_btOpen);
        play.WaitFor(DialogType.Report);
    }
}
