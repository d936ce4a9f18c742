/*
 * Checks how news reaches the player, as a banner, a desktop notification or a list at the next
 * start, and where a click on it leads. Each test creates its own rig with a using declaration,
 * which also lets one of them choose the screen width. News comes about through real building
 * work, through server commands and marches, or through a notification signal dispatched directly
 * when only its effect matters. The tests then let the game run and compare banner, dialog and
 * selection with what is expected.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.Admin;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Missions;
using Tarvenor.Model.Notifications;
using Tarvenor.Model.Tasks;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Banners;
using Tarvenor.Ui.Hud.Moves;
using Tarvenor.Ui.Hud.Visitors;
using Tarvenor.Vocabulary;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Model.Notifications.NotificationModel.UiNotificationType;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Play.Tests;

/// <summary>Tests notifications while another screen is open.</summary>
public sealed class NewsTests
{
    const int STOREHOUSE = 13, FARM = 25;
    const string GUARDIAN = "MONSTER_ASSASSIN_CROCODILE";

    [Fact]
    public void Finished_work_is_told_and_a_click_leads_there()
    {
        using var play = new PlayRig();
        play.PlayUntilCity();
        long queue = play.Get<TasksModel>().GetDefaultQueueId(Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE);
        play.Get<IBuildingsService>().Upgrade(FARM, UiBuildingType.Farm, premiumCost: 0, queue);
        play.RunUntil(() => play.Sees("Farm has reached level 2."), seconds: 60, "told");
        play.Click("Upgrade finished");
        play.Until(() => UiView.DialogManager!.GetCurrentDialogType() == DialogType.ProductionInfo, "led to the farm");
        Assert.Equal(FARM, UiView.SelectionModel.BuildingSlotId);
    }

    /// <summary>The server tells the end of the work before the reminder is due.</summary>
    [Fact]
    public void Finished_work_is_told_on_the_desktop_while_another_window_has_the_focus()
    {
        using var play = new PlayRig();
        play.PlayUntilCity();
        long queue = play.Get<TasksModel>().GetDefaultQueueId(Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE);
        play.Get<IBuildingsService>().Upgrade(FARM, UiBuildingType.Farm, premiumCost: 0, queue);
        // The focus is taken away only after the work has been ordered, so the whole wait for its
        // end happens in the background.
        TestRig.WindowHasFocus = false;
        play.RunUntil(() =>
        {
            // The condition does more than look: each check also moves the device's clock on by
            // half a second, so that its time passes during the wait.
            TestRig.DeviceTime += TimeSpan.FromSeconds(0.5);
            return play.Rig.DesktopNotifications.Count > 0;
        }, seconds: 60, "told");
        // Single also fails if two notifications are there by the check that first finds any, for
        // instance one from the server and one from a reminder.
        Assert.Equal("Farm has reached level 2.", Assert.Single(play.Rig.DesktopNotifications).Text);
    }

    [Fact]
    public void Work_that_ended_while_the_game_was_closed_is_listed_at_the_next_start()
    {
        using var play = new PlayRig();
        play.PlayUntilCity();
        long queue = play.Get<TasksModel>().GetDefaultQueueId(Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE);
        play.Get<IBuildingsService>().Upgrade(FARM, UiBuildingType.Farm, premiumCost: 0, queue);
        // Gives the order time to reach the server before the game is closed.
        play.Run(1);
        play.RestartGame();
        // The game's clock and the device's clock are moved by the same 600 seconds, so that they
        // stay in step. This happens between the restart and the next entry into the city, so the
        // work ends while the player is away.
        play.Clock.Advance(600);
        TestRig.DeviceTime += TimeSpan.FromSeconds(600);
        play.PlayUntilCity();
        play.Until(() => play.Sees("While you were away"), "told");
        play.Click("Farm has reached level 2.");
        play.Until(() => UiView.DialogManager!.GetCurrentDialogType() == DialogType.ProductionInfo, "led to the farm");
        Assert.Equal(FARM, UiView.SelectionModel.BuildingSlotId);
    }

    [Fact]
    public void An_attack_is_announced_and_a_click_shows_its_target_on_the_map()
    {
        using var play = new PlayRig();
        play.PlayUntilCity();
        long player = play.PlayerId;
        // The shield is set to 0 before the attack is ordered, so that protection cannot stand in
        // its way.
        play.Change(_ => play.Server.Get<CityBook>().Shield(player, 0));
        play.Command("march/attack_me", ("seconds", 60));
        play.Click("Enemy attack!");
        var map = new MapPlayer(play);
        play.Until(() => play.Application.OnMap, "on the map");
        // The camera has to arrive before the selection is compared with the position of the
        // player's own city.
        map.WaitForCamera();
        Assert.Equal((map.Home, WmEntityType.City), (UiView.SelectionModel.SelectedMapPosition, UiView.SelectionModel.SelectedWmEntityType));
    }

    [Fact]
    public void An_attack_on_gathering_troops_is_announced_as_such_and_a_click_shows_them()
    {
        using var play = new PlayRig();
        play.PlayUntilCity();
        long player = play.PlayerId;
        var ground = new MapPlayer(play).Find(thing => thing is { Kind: MapThingKind.FarmingGround, IsRenewed: true });
        play.Let(push =>
        {
            var course = play.Server.Get<MarchCourse>();
            // The player's troops are placed on the ground at once, without waiting for a journey,
            // and stay there as occupiers. Only then does the bot set out, so that its target is
            // already held by the player.
            course.Stay(course.SetOut(player, MarchTo(MarchType_FARM, owner: 0)), new(MarchType_OCCUPIER, Until: -1), push);
            play.Server.Get<BotMarches>().SetOut(play.Server.Get<BotRoster>().All[0], MarchTo(MarchType_PLUNDER, player), seconds: 60);
        });
        play.Click("Gatherers in danger!");
        play.WaitFor(DialogType.FarmingGround);

        // Both marches share the same ground by id and tile, which is what makes them meet. They
        // differ in type and in the player they are aimed at: 0 for the player's own march, and
        // the player's id for the bot's.
        MarchRow MarchTo(Shr.MarchType type, long owner) => new()
        {
            Type = type,
            TargetType = Shr.TargetType.TargetType_FARMINGGROUND,
            TargetId = ground.Id,
            TargetPlayer = owner,
            Target = ground.Tile,
        };
    }

    [Fact]
    public void The_fate_of_a_lost_guardian_is_told()
    {
        using var play = new PlayRig();
        play.PlayUntilCity();
        var told = new List<string>();
        // Titles are collected as each banner begins to fade in. Banners follow one another, so a
        // look at the screen at the end would miss the earlier ones.
        play.Seen<UiNotificationManager>().m_notificationOpenCloseAnimator.FadeInStartedListeners +=
            _ => told.Add(play.Seen<UiNotificationManager>().m_notification.m_look.Title.Value);
        play.Command("guardians/give", ("guardianId", GUARDIAN), ("level", 5), ("evolution", 1));
        play.Command("guardians/lose_and_sacrifice", ("guardianId", GUARDIAN));
        // Ends the guardian's state at once instead of waiting for it, which brings on the second
        // piece of news.
        play.Get<IAdminService>().FinishGuardianState(UiView.Data.GuardianDataProvider.GetUniqueIdOwn(GUARDIAN));
        play.Run(15);
        // Other news is filtered out by its title, but the guardian's two titles must come exactly
        // once each and in this order.
        Assert.Equal(["Guardian sacrificed", "Guardian back"], told.Where(title => title.StartsWith("Guardian")));
    }

    [Fact]
    public void The_banner_of_the_ship_leads_to_its_button_also_from_the_panel_of_a_building()
    {
        using var play = new PlayRig();
        play.PlayUntilCity();
        play.ClickBuilding(FARM);
        play.WaitFor(DialogType.ProductionInfo);
        // No ship has to arrive for this: the signal carries out the notification as a click on
        // its banner would.
        play.Get<ExecuteNotificationSignal>().Dispatch(new() { notificationType = UiEnumHelper.Convert(VisitorShipArrived) });
        play.WaitFor(DialogType.Invalid);
        play.Run(1);
        Assert.True(play.Seen<UiMysteryChestFloater>().IsActiveAndEnabled);
    }

    /// <summary>
    /// At 1920 the banner must be visible over each dialog that is visited. At 1440 it may hide
    /// there, but must still show over the plain city, during a move and on the map.
    /// </summary>
    [Theory]
    [InlineData(1920)]
    [InlineData(1440)]
    public void A_banner_covers_no_control_and_is_not_lost_where_it_has_no_room(int width)
    {
        using var play = new PlayRig(width);
        play.PlayUntilCity();
        var manager = play.Seen<UiNotificationManager>();
        // The banner would otherwise close by itself. Kept open, the one notification serves for
        // all the checks below.
        manager.m_notificationCloseTimeout = float.MaxValue;
        play.Get<NotificationModel>().AddNotification(NotificationModel.UiNotificationType.ObeliskCharged);
        Check("city", mustShow: true);
        UiView.OverlayStack!.Push(OverlayType.PalaceUpgrade, null);
        play.Run(1);
        // Under an overlay the banner is made invisible, not closed, so it can come back once the
        // overlay is gone.
        Assert.Equal(0, manager.Get<CanvasGroup>()!.Alpha);
        UiView.OverlayStack.Pop();
        foreach (var dialog in new[] { DialogType.Inventory, DialogType.Affairs, DialogType.Modifiers, DialogType.Options, DialogType.DailyLoginRewards })
            Visit($"{dialog}", () => dialog.OpenDialog(closeOthers: true));
        Visit("temple", () => play.Get<UiGoToBuildingSignal>().Dispatch(UiBuildingType.TempleOfWar, UiActionButtonType.VisitBuilding));
        Visit("side panel", () => play.ClickBuilding(FARM));
        play.ClickBuilding(FARM);
        play.ClickAction(UiActionButtonType.MoveBuilding);
        Check("moving", mustShow: true);
        // Ends the move before the map is entered, so that the last check starts without it.
        play.Rig.Key(Key.Escape);
        new MapPlayer(play).Enter();
        Check("map", mustShow: true);

        // Returns to the city after each check, so that one screen does not influence the next.
        void Visit(string name, Action open)
        {
            open();
            Check(name, mustShow: width == 1920);
            play.LookAtCity();
        }

        // Lets the screen settle, then demands a visible banner if mustShow is set. A banner that
        // is hidden covers nothing, so the check ends there. Otherwise no control may overlap it,
        // and a failure lists the covered parts by name.
        void Check(string name, bool mustShow)
        {
            play.Run(1.5);
            // Both conditions are needed, since a banner can be open and yet fully transparent.
            bool shows = manager.m_notificationOpenCloseAnimator.IsOpen && manager.Get<CanvasGroup>()!.Alpha > 0;
            Assert.True(shows || !mustShow, $"no banner over {name}");
            if (!shows) return;
            var banner = AreaOf(manager);
            // Collects the active controls outside the banner itself, and the text of the move
            // guide, which is no control but has to stay readable. A part inside a scroll view
            // counts only if the view itself overlaps the banner, because rows scrolled out of
            // sight still have a position beyond its edge.
            var covered = play.Rig.FindAll<Selectable>().Where(control => control.IsActiveAndEnabled && control.GetInParents<UiNotificationManager>() == null)
                .Concat<Component>(play.Rig.FindAll<UiMoveGuide>().Select(guide => guide.m_text).Where(text => text.IsActiveAndEnabled))
                .Where(part => part.GetInParents<ScrollView>() is not { } view || AreaOf(view).Overlaps(banner))
                .Where(part => AreaOf(part).Overlaps(banner));
            Assert.Empty(covered.Select(part => $"{name}: {part.Name}"));
        }

        // Takes the point as the centre and goes back half the size to the corner. A part of 40 by
        // 20 at (100, 50) gives a rectangle that starts at (80, 40).
        static Rect AreaOf(Component part) => new(TestRig.PointOf(part) - part.SceneObject.Rect!.Size / 2, part.SceneObject.Rect.Size);
    }

    [Fact]
    public void A_banner_turns_the_open_dialog_to_its_page_and_the_way_back_leads_to_the_one_that_was_left()
    {
        using var play = new PlayRig();
        play.PlayUntilCity();
        play.Command("alliance/fill", ("members", 2));
        play.Until(() => UiView.Data.AllianceDataProvider.IsPartOfAlliance(), "a leader");

        // The first banner opens the dialog, the player turns to the overview himself, and the
        // second banner turns to the gifts. The first step back must therefore reach the overview,
        // and the second must close the dialog without stopping at the page of the first banner.
        Click(HelpRequestSent);
        play.WaitFor(DialogType.Alliances);
        play.Rig.Click(UiView.ActionBar!.GetButton(UiActionButtonType.AllianceOverview)!);
        play.Run(1);
        Click(AllianceGiftReceived);
        Assert.Equal(AllianceSubScreenType.AllianceGifts, UiView.SelectionModel.SelectedAllianceSubScreen);
        GoBack();
        Assert.Equal(AllianceSubScreenType.AllianceOverview, UiView.SelectionModel.SelectedAllianceSubScreen);
        GoBack();
        Assert.False(UiView.DialogManager!.HasOpenDialogs);

        // Here the dialog was opened by the player and not by a banner, and the way back must
        // still find the page he had left.
        DialogType.Affairs.OpenDialog(new AffairsContext(AffairsSubscreen.Events), closeOthers: true);
        play.WaitFor(DialogType.Affairs);
        Click(MissionClaimable);
        Assert.Equal(AffairsSubscreen.Missions, UiView.SelectionModel.SelectedAffairsSubscreen);
        GoBack();
        Assert.Equal(AffairsSubscreen.Events, UiView.SelectionModel.SelectedAffairsSubscreen);

        void Click(NotificationModel.UiNotificationType banner)
        {
            play.Get<ExecuteNotificationSignal>().Dispatch(new() { notificationType = UiEnumHelper.Convert(banner), missionId = "any" });
            play.Run(1);
        }

        void GoBack()
        {
            play.Rig.Key(Key.Escape);
            play.Run(1);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_banner_of_a_mission_goes_once_it_is_claimed_or_listed(bool isClaimed)
    {
        using var play = new PlayRig();
        play.PlayUntilCity();
        var manager = play.Seen<UiNotificationManager>();
        play.Command("city/upgrade_building_to", new Req.Building { slotId = FARM, newSlotId = 2 });
        play.Command("city/upgrade_building_to", new Req.Building { slotId = STOREHOUSE, newSlotId = 2 });
        List<Resp.MissionData> done = [];
        UiView.Data.MissionsDataProvider.GetCompletedMissons(done);
        // More than one mission has to be complete, since only then could claiming one bring up a
        // banner for the next.
        Assert.True(done.Count > 1 && manager.m_notificationOpenCloseAnimator.IsOpen);

        int shown = 0;
        // The listener is added while the first banner is already open, so it counts only those
        // that come afterwards. The expected number is 0.
        manager.m_notificationOpenCloseAnimator.FadeInStartedListeners += _ => shown++;
        // Either the page that lists the missions is opened, or the missions are claimed one after
        // another without it. Both must remove the notification.
        if (!isClaimed) DialogType.Affairs.OpenDialog(new AffairsContext(AffairsSubscreen.Missions), closeOthers: true);
        else foreach (var mission in done) play.Get<MissionOrders>().Claim(mission.id);
        play.Run(1);
        Assert.Equal((0, false), (shown, manager.HasNotification(NotificationModel.UiNotificationType.MissionClaimable)));
    }
}
