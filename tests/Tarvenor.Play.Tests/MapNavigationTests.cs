/*
 * Steers the world map and the strategic map as a player would, with pulls, taps, wheel, keys and
 * buttons, and checks where the camera ends and what is selected. The constructor stops in the
 * city, and each test goes to the map by Enter, by FlyTo or by a signal. Signals stand in for
 * links and events from elsewhere in the game. Movements and scene changes take game time, so most
 * steps are followed by WaitForCamera, WaitForOverview or a run of some seconds before the result
 * is read. Several tests check that the camera gives control back, which ProcessInput tells.
 */
using Tarvenor.Core;
using Tarvenor.Engine.Testing;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logouts;
using Tarvenor.Injection;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Popups;
using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Locators;
using Tarvenor.Ui.Screens.StrategicMaps;
using Tarvenor.Vocabulary;
using Tarvenor.WorldMap.Cameras;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;
using Tarvenor.WorldMap.Marches;
using Tarvenor.WorldMap.Selection;
using Tarvenor.WorldMap.Tasks;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the navigation on the world map with the mouse.</summary>
public sealed class MapNavigationTests : IDisposable
{
    readonly PlayRig _play = new();
    readonly MapPlayer _map;

    public MapNavigationTests()
    {
        _map = new(_play);
        _play.PlayUntilCity();
        _play.Run(2);
    }

    public void Dispose() => _play.Dispose();

    /// <summary>
    /// Looked up anew at each use, because the scene image may be another one after a change of
    /// scene or a new login.
    /// </summary>
    UiSceneImage Scene => UiManager.Instance!.SceneImage!;

    [Fact]
    public void The_map_opens_at_home_and_keeps_its_place_while_the_city_is_played()
    {
        _map.Enter();
        Assert.Equal(_map.Home, _map.LookAt);
        Assert.True(_play.Sees($"{_map.Home.x}") && _play.Sees($"{_map.Home.y}"));
        _map.FlyTo(new(200, 200));

        _play.Click("City");
        _play.Until(() => _play.Application.InsideCity, "in the city");
        _play.Run(1);
        // The coordinates of the map's position must not stay on the screen over the city, though
        // the map itself has to remember them.
        Assert.False(_play.Sees("200"));
        _play.ClickBuilding(slot: 1);
        _play.ClickAction(UiActionButtonType.UpgradeBuilding);
        _play.WaitFor(DialogType.Upgrade);
        _play.LookAtCity();

        _map.Enter();
        Assert.Equal(new(200, 200), _map.LookAt);
    }

    [Fact]
    public void The_ground_follows_the_mouse_and_glides_on_only_if_released_in_motion()
    {
        _map.FlyTo(new(200, 200));
        var middle = new Vector2(Screen.Width, Screen.Height) / 2;
        var pull = new Vector2(400, -150);
        var grabbed = WmCameraUtils.GetGroundPoint(_map.Camera.Camera, middle);
        _map.Pull(pull);
        // Ten frames with a resting pointer take the motion out of the pull, so the ground must
        // stay where the pointer left it. The second pull below is released at once and therefore
        // glides.
        _play.Rig.Step(10);
        _play.Rig.Release();
        _play.Run(1);
        Assert.InRange(Vector3.Distance(grabbed, WmCameraUtils.GetGroundPoint(_map.Camera.Camera, middle + pull)), 0, 0.02f);

        _map.Pull(new(600, 0));
        _play.Rig.Release();
        float released = _map.Camera.CamPos.X;
        _play.Run(4);
        // A tick at 15 tiles per second moves 15 / 60 = 0.25 tiles. With 5 % less each time the
        // sum approaches 0.25 / 0.05 = 5 tiles, which is the upper limit here. The ground is
        // pulled to the right, so the camera's X falls.
        Assert.InRange(released - _map.Camera.CamPos.X, 4, 5);      // 15 tiles per second, with a reduction by 5 % in each of 60 ticks
        Assert.False(_map.Camera.SuspendViewportUpdates);
        Assert.False(UiView.SelectionModel.EntitySelected);
    }

    /// <summary>
    /// The ground follows the pointer, so a pull to the upper right moves the view towards (0, 0).
    /// The sign turns the pull round for the opposite corner, so that both pulls press against the
    /// border.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(639, 639, -1)]
    public void The_corners_of_the_world_can_be_reached_and_not_passed(int x, int y, int outwards)
    {
        _map.FlyTo(new(x, y), WmEntityType.Tile);
        _map.Pull(new Vector2(500, 300) * outwards);
        _play.Rig.Release();
        _play.Run(3);
        Assert.InRange(IntVector2.Distance(new(x, y), _map.LookAt), 0, 1);
        Assert.True(_map.Camera.ProcessInput);
    }

    [Fact]
    public void The_wheel_zooms_and_at_last_leads_through_the_strategic_map_to_a_chosen_place()
    {
        _map.Enter();
        // More notches are turned than the zoom has room for, so the distance rests at its near
        // limit of 5 and then at its far limit of 14. Reaching the far limit must not open the
        // strategic map yet; turning on from there does.
        Turn(Scene, 30);
        Assert.Equal(5, _map.Camera.CurrentCameraDistance, 2);
        Turn(Scene, -12);
        Assert.Equal(14, _map.Camera.CurrentCameraDistance, 2);
        Assert.False(_play.Application.OnStrategicMap);

        Turn(Scene, -3);
        var overview = WaitForOverview();
        Turn(overview.m_image, 3);
        Assert.Equal(1.33f, overview.Scale, 2);
        var corners = new Vector3[4];
        overview.m_image.WorldCorners(corners);
        var fraction = overview.WorldToPicture(new(399.5f, 249.5f));
        // Corner 0 and corner 2 lie diagonally opposite, so the fraction is applied to each axis
        // separately: in a picture from (0, 0) to (8, 4), the fraction (0.5, 0.25) gives (4, 1).
        var point = Camera.Main!.ToScreen(corners[0] + (corners[2] - corners[0]) * new Vector3(fraction, 0));
        _play.Rig.Click(new Vector2(point.X, point.Y));

        _map.WaitForCamera();
        Assert.InRange(IntVector2.Distance(new(400, 250), _map.LookAt), 0, 1);
        Assert.Equal(14, _map.Camera.CurrentCameraDistance, 2);
        Assert.True(_play.Get<IDynamicMapDataProvider>().CurrentViewportContainsCoords(_map.LookAt));
        Assert.True(_play.Sees("City") && !_play.Sees("Beasts"));
    }

    [Fact]
    public void Signs_of_allies_do_not_cover_names_on_the_strategic_map()
    {
        long player = _play.PlayerId;
        var alliance = _play.Ask(_ => _play.Server.Get<AllianceBook>().All.First(alliance => alliance.Tag == "CRO"));         // lives close together
        _play.Let(push => _play.Server.Get<Membership>().Enter(player, alliance, Shr.AllianceRank.AllianceRank_RANK_1, push));
        _map.Enter();
        _play.Click("Overview");
        WaitForOverview();
        _play.Run(1);
        var markers = _play.Rig.FindAll<StrategicMapPlayerMarker>().Where(marker => marker.IsActiveAndEnabled).ToList();
        // Markers whose label is invisible cannot have their name covered and are left out. A
        // marker does not conflict with itself, since its sibling index is not greater than its
        // own.
        Assert.DoesNotContain(markers.Where(marker => marker.m_label.Alpha > 0), named => markers.Exists(other =>
        {
            // A higher sibling index means further in front. Markers with different parents are
            // ordered by the indices of the parents, because their own indices count within
            // different groups.
            bool isAbove = other.Transform.Parent == named.Transform.Parent
                ? other.Transform.SiblingIndex > named.Transform.SiblingIndex
                : other.Transform.Parent!.SiblingIndex > named.Transform.Parent!.SiblingIndex;
            return isAbove && named.NameArea.Overlaps(other.SignArea);
        }));
    }

    [Fact]
    public void The_open_strategic_map_follows_a_player_who_leaves_his_alliance()
    {
        long player = _play.PlayerId;
        _play.Command("alliance/fill", ("members", 2));
        _map.Enter();
        _play.Click("Overview");
        WaitForOverview();
        // The text is built before the player leaves, because the tag is read from his current
        // alliance.
        string sign = $"[{UiView.Data.PlayerDataProvider.GetAllianceTag()}] Player1";
        Assert.True(_play.Sees(sign));
        _play.Let(push => _play.Server.Get<Membership>().Leave(player, push));
        _play.Until(() => !_play.Sees(sign), "without the alliance");
    }

    [Fact]
    public void The_strategic_map_shows_where_a_beast_lives_and_closes_where_it_was_opened()
    {
        _map.FlyTo(new(200, 200));
        _play.Click("Overview");
        WaitForOverview();
        _play.Click("Beasts");
        _play.Run(0.5);
        var beast = _play.Rig.FindAll<StrategicMapBeastsButton>().Where(button => button.IsActiveAndEnabled).ElementAt(3);
        _play.Rig.Click(beast);
        _play.Run(0.5);
        var habitats = StrategicMapSectors.All(UiView.Data.StartupDataProvider).Count(sector => sector.monsterTypes.Contains(beast.Name));
        // The beast has to live somewhere but not in all 25 sectors, otherwise the count below
        // could not tell a right selection from showing none or all.
        Assert.InRange(habitats, 1, 24);
        var shown = _play.Rig.FindAll<StrategicMapBeastMarker>().Where(marker => marker.IsActiveAndEnabled);
        Assert.Equal(habitats, shown.Count(marker => marker.GetInParents<StrategicMapBeastsMarkers>() != null));

        _play.Rig.Key(Key.Escape);
        _map.WaitForCamera();
        Assert.Equal(new(200, 200), _map.LookAt);
    }

    [Fact]
    public void The_strategic_map_opens_again_while_the_ground_below_it_is_still_loading()
    {
        _map.Enter();
        // The three steps follow each other without a frame between them, so the overview is asked
        // for again while its closing has just begun.
        _play.Get<WmEnableStrategicMapSignal>().Dispatch(new(m_enable: false, m_instant: false));
        _map.Camera.ResetCameraDistance();
        _play.Get<WmSnapToMinimapSignal>().Dispatch();
        WaitForOverview();
    }

    [Fact]
    public void The_strategic_map_opens_out_of_a_flight_and_its_target_is_not_selected()
    {
        _map.Enter();
        _play.Get<UiGoToMapCoordsSelectEntitySignal>().Dispatch(new(600, 600), WmEntityType.Tile);
        // The click comes without waiting for the camera, so the flight to (600, 600) is still
        // under way. "Move here" is the offer for a selected bare tile, and its absence shows that
        // the flight's target was dropped.
        _play.Click("Overview");
        WaitForOverview();
        _play.Run(1);
        Assert.False(_play.Sees("Move here"));
    }

    [Fact]
    public void Window_above_the_strategic_map_has_its_tabs_and_gives_the_bars_back()
    {
        _map.Enter();
        _play.Click("Overview");
        WaitForOverview();
        UiDialog.TopBar!.SetActive(false);                  // as the celebration of a guardian does
        UiDialog.TopBar.SetActive(true);
        DialogType.Affairs.OpenDialog(closeOthers: true);   // as the news of a finished mission does
        _play.WaitFor(DialogType.Affairs);
        _play.Click("Daily tasks");

        // The first Escape closes the window and must leave the strategic map open with its bar,
        // and the second closes the strategic map. DialogType.Invalid stands for no open dialog.
        _play.Rig.Key(Key.Escape);
        _play.WaitFor(DialogType.Invalid);
        Assert.True(_play.Sees("Overview"));
        _play.Rig.Key(Key.Escape);
        _map.WaitForCamera();
    }

    [Fact]
    public void News_that_wait_behind_a_card_open_after_the_strategic_map()
    {
        _map.Enter();
        _map.Tap(_map.Home);
        _play.WaitFor(DialogType.City);
        // The open card of the city keeps the queued dialog waiting. Opening the overview takes
        // the card away, yet the queue must go on waiting until the overview is closed too.
        _play.Get<UiPopupAutoOpener>().Enqueue(DialogType.Payment);
        _play.Click("Overview");
        WaitForOverview();
        _play.Run(1);
        Assert.Equal(DialogType.Invalid, UiView.DialogManager!.GetCurrentDialogType());
        _play.Rig.Key(Key.Escape);
        _play.WaitFor(DialogType.Payment);
    }

    [Fact]
    public void Window_that_replaces_the_strategic_map_keeps_its_title()
    {
        _map.Enter();
        // The second round repeats the steps with a window that the first one has already loaded,
        // where the order of events may differ. The flag itself just serves the message.
        foreach (bool isLoaded in new[] { false, true })
        {
            _play.Click("Overview");
            WaitForOverview();
            _play.Get<UiSwitchToWorldmapAndInitiateHuntSignal>().Dispatch();
            _play.WaitFor(DialogType.Watchtower);
            _play.Run(1);
            Assert.True(_play.Sees("Watchtower"), $"no title, loaded before: {isLoaded}");
            _play.Rig.Key(Key.Escape);
            _map.WaitForCamera();
        }
    }

    [Fact]
    public void Each_kind_of_thing_and_a_bare_tile_can_be_picked()
    {
        _map.Enter();
        // The order of the targets matters: the nearest monster and farming ground are looked up
        // while the camera is still at home, and FindDungeon comes after them because it may fly
        // far away, where other data is loaded.
        var (x, y) = (_map.Home.x, _map.Home.y);
        (IntVector2 Tile, WmEntityType Type)[] targets =
        [
            (_map.Home, WmEntityType.City),
            (_play.Get<WmMonsterDataModel>().GetClosestPointOfInterest(x, y)!.Position, WmEntityType.Monster),
            (_play.Get<WmFarmingGroundDataModel>().GetClosestPointOfInterest(x, y)!.Position, WmEntityType.FarmingGround),
            (FindDungeon(), WmEntityType.Dungeon),
            (new(319, 319), WmEntityType.ThroneWarsLocation),
            (new(326, 320), WmEntityType.Tile),
        ];
        foreach (var (tile, type) in targets)
        {
            _map.FlyTo(tile);
            var shape = Scene.Get<WmPointerShape>()!.ShapeAt(new() { Position = _map.PointOf(tile) });
            Assert.Equal(type == WmEntityType.Tile ? PointerShape.Arrow : PointerShape.Hand, shape);
            _map.Tap(tile);
            Assert.Equal(type, UiView.SelectionModel.SelectedWmEntityType);
            Assert.Equal(type == WmEntityType.Tile, _play.Sees("Move here"));
            _play.Run(0.5);
            // A second tap on the selected tile has to clear the selection, which also leaves a
            // clean start for the next target.
            _map.Tap(tile);
            Assert.False(UiView.SelectionModel.EntitySelected);
        }
    }

    [Fact]
    public void A_monster_is_picked_by_its_body_where_the_ground_behind_it_is_another_tile()
    {
        _map.Enter();
        var tile = _play.Get<WmMonsterDataModel>().GetClosestPointOfInterest(_map.Home.x, _map.Home.y)!.Position;
        _map.FlyTo(tile);
        var body = _play.Rig.FindAll<WmMonsterCollider>().Single(c => c.SceneObject.ActiveInHierarchy && c.GridPos == tile).Get<Collider>()!.Bounds;
        // The point lies 90 % of the way from the middle of the body to its top, measured along
        // the camera's up direction, so it is still on the body in the picture.
        var top = _map.Camera.Camera.WorldToScreenResolutionInvariant(body.Center + _map.Camera.Transform.Up * (body.Max.Y - body.Center.Y) * 0.9f);
        // Makes sure of the situation to be tested: the point is beyond the halfway line to the
        // next tile, so a pick by the ground alone would give that neighbour.
        Assert.True(top.Y > (_map.PointOf(tile).Y + _map.PointOf(tile + new IntVector2(0, 1)).Y) / 2);
        _play.Rig.Click(new Vector2(top.X, top.Y));
        _map.WaitForCamera();
        Assert.Equal((WmEntityType.Monster, tile), (UiView.SelectionModel.SelectedWmEntityType, UiView.SelectionModel.SelectedMapPosition));
    }

    [Fact]
    public void The_camera_follows_a_march_until_the_player_touches_the_map()
    {
        _map.FlyTo(new(200, 200));
        var march = new Walker { SnapPoint = new(209.5f, 1, 199.5f) };
        _play.Get<WmCameraStartFollowEntitySignal>().Dispatch(march, true);
        _play.Run(0.5);
        Assert.Equal(0.6f, _map.Camera.Camera.ToViewport(march.SnapPoint).Y, 2);
        // A tile's middle lies half a unit below its number, so X = 209.5 belongs to tile 210.
        Assert.Equal(210, _map.LookAt.x);

        // The pull is vertical and leaves the X of the view alone. If the camera still followed,
        // the march's 20 tiles to the side would take it to 230 instead of 210.
        _map.Pull(new(0, 50));
        _play.Rig.Release();
        march.SnapPoint += new Vector3(20, 0, 0);
        _play.Run(0.5);
        Assert.Equal(210, _map.LookAt.x);
    }

    [Fact]
    public void In_edge_navigation_only_a_finger_near_the_edge_moves_the_camera()
    {
        _map.FlyTo(new(200, 200));
        _play.Get<WmCameraSetToEdgeNavigationControlledSignal>().Dispatch();
        // The pointer is not released in this test, so it stays down while it moves to the right
        // edge and back to the middle. The pull itself must not move the ground in this mode.
        _map.Pull(new(600, 0));
        Assert.Equal(new(200, 200), _map.LookAt);
        _play.Rig.MoveTo(new Vector2(Screen.Width - 1, Screen.Height / 2));
        _play.Run(1);
        Assert.InRange(_map.LookAt.x, 210, 215);

        _play.Rig.MoveTo(new Vector2(Screen.Width, Screen.Height) / 2);
        _play.Run(1);
        Assert.False(_map.Camera.SuspendViewportUpdates);
    }

    [Fact]
    public void The_compass_points_home_and_flies_there_even_out_of_another_flight()
    {
        _map.Enter();
        // The flight of 300 tiles goes towards the farther side, so that it stays within the 640
        // columns: a home at 100 leads to 400, one at 500 to 200. The needle then has to point the
        // opposite way.
        int east = _map.Home.x < 320 ? 1 : -1;
        _map.FlyTo(_map.Home + new IntVector2(300 * east, 0));
        Assert.True(_play.Sees("300") && _play.Sees("Too far for your marches"));
        var locator = _play.Seen<LocatorDialogView>();
        Assert.Equal(-east, locator.m_compassNeedleRotationTarget.Up.X, 2);
        _play.Rig.MoveTo(locator.m_centerOnCityButton);
        _play.Run(1);
        var house = locator.m_locatorAnimator.m_ring;
        // The ring is invisible if either its colour or its renderer is fully transparent, hence
        // the product.
        Assert.Equal(0, house.Color.A * house.Renderer.Alpha);

        // A second in, this flight is interrupted by the click on the compass. Its tile must not
        // be selected later, when the camera has arrived at home.
        _play.Get<UiGoToMapCoordsSelectEntitySignal>().Dispatch(new(320, 320), WmEntityType.Tile);
        _play.Run(1);
        _play.Rig.Click(locator.m_centerOnCityButton);
        _map.WaitForCamera();
        Assert.Equal(_map.Home, _map.LookAt);
        Assert.False(UiView.SelectionModel.EntitySelected || _play.Sees("Too far for your marches"));
    }

    [Fact]
    public void A_player_is_found_from_the_city_and_an_entity_that_the_server_does_not_know_frees_the_camera()
    {
        _play.Get<UiGotoPlayerSignal>().Dispatch(UiView.Data.PlayerDataProvider.GetId());
        _play.Until(() => UiView.SelectionModel.SelectedWmEntityType == WmEntityType.City, "at the selected city");
        _map.WaitForCamera();
        Assert.Equal(0.6f, _map.PointOf(_map.Home).Y / Screen.Height, 2);

        int questions = 0;
        // Requests are just counted here; false lets the server answer them as usual.
        _play.Server.Disturb = http =>
        {
            if (http.Request.Path.Value!.EndsWith("map/coordinates")) questions++;
            return Task.FromResult(false);
        };
        var tasks = _play.Get<WmAutomatedTaskManagerModel>();
        _play.Get<WmQueueAndRunTaskSignal>().Dispatch(tasks.CreateJumpToEntitySequence(long.MaxValue, useCameraOffset: false));
        Assert.False(_map.Camera.ProcessInput);
        _play.RunUntil(() => _map.Camera.ProcessInput, seconds: 5, "in control");
        // The extra seconds would let a repeated question arrive, so the count of one proves that
        // the client does not keep asking for the unknown entity.
        _play.Run(3);
        Assert.Equal(1, questions);
    }

    [Fact]
    public void The_strategic_map_rests_without_allocating_and_can_be_left_by_a_link_or_a_logout()
    {
        _map.Enter();
        _play.Click("Overview");
        WaitForOverview();
        _play.Run(2);
        var frames = Enumerable.Range(0, 50).Select(_ => TestRig.AllocatedBytes(() => _play.Rig.Step())).Order().ToArray();
        // The frames are sorted by their bytes, so a zero at index 40 means that at least 41 of
        // the 50 allocated nothing and at most 9 did.
        Assert.Equal(0, frames[40]);        // only a few frames do the work that is due once per second

        _map.FlyTo(new(200, 200));
        Assert.Equal(new(200, 200), _map.LookAt);
        _play.Click("Overview");
        WaitForOverview();
        var before = _play.Application;
        _play.Get<LogoutPlayerSignal>().Dispatch();
        // Waits for another application object than the one before the logout, since the old one
        // may still be there for some frames. The new login must open the map at home and not at
        // (200, 200).
        _play.Until(() => Context.Root != null && _play.Application != before, "logged in again");
        _play.PlayUntilCity();
        _play.Run(2);
        _map.Enter();
        Assert.Equal(_map.Home, _map.LookAt);
    }

    [Fact]
    public void A_silent_server_does_not_keep_the_camera_locked()
    {
        _map.Enter();
        var silence = new TaskCompletionSource();
        _play.Server.Disturb = async http =>
        {
            if (http.Request.Path.Value!.Contains("/map/")) await _play.HoldBack(silence.Task);
            return false;
        };
        _play.Get<UiGoToMapCoordsSelectEntitySignal>().Dispatch(new(319, 319), WmEntityType.ThroneWarsLocation);
        _play.RunUntil(() => _map.Camera.ProcessInput, seconds: 10, "in control");
        Assert.False(UiView.SelectionModel.EntitySelected);
        // Lets the held requests finish, so that none is left waiting when the rig is disposed of.
        silence.SetResult();
    }

    [Fact]
    public void A_task_that_never_ends_does_not_keep_the_camera_locked()
    {
        _map.Enter();
        var tasks = _play.Get<WmAutomatedTaskManagerModel>();
        // The task reports Running whenever it is asked, so the camera can be freed by a limit on
        // the time and not by the task's end.
        _play.Get<WmQueueAndRunTaskSignal>().Dispatch(tasks.CreateProgrammableTask(() => WmAutomatedTaskBase.TaskState.Running));
        _play.Run(1);
        Assert.False(_map.Camera.ProcessInput);
        _play.RunUntil(() => _map.Camera.ProcessInput, seconds: 10, "in control");
    }

    [Fact]
    public void The_server_learns_that_the_player_leaves_the_map_during_a_request()
    {
        long player = _play.PlayerId;
        _map.Enter();
        // The request is started and the scene is left without a frame between them, so the player
        // goes while the answer is still outstanding. The server must not end up counting him as a
        // watcher because of it.
        _play.Get<WmForceViewportUpdateSignal>().Dispatch();
        _play.Get<SwitchSceneSignal>().Dispatch(GameConfig.SCENE_ORBIT);
        _play.Until(() => _play.Application.InsideCity, "in the city");
        _play.Run(2);
        Assert.False(_play.Ask(_ => _play.Server.Get<MapWatchers>().IsWatching(player)));
    }

    /// <summary>Dungeons are rare, so several parts of the sector are searched.</summary>
    IntVector2 FindDungeon()
    {
        var dungeons = _play.Get<WmDungeonDataModel>();
        // Up to nine flights cover a grid of 3 x 3 places, 40 tiles apart: i = 4 leads to (320,
        // 64). The search stops at the first dungeon that is loaded, and (0, 0) is merely a point
        // to measure from. If none is found, the line below throws.
        for (int i = 0; i < 9 && dungeons.GetClosestPointOfInterest(0, 0) == null; i++) _map.FlyTo(new(280 + i % 3 * 40, 24 + i / 3 * 40));
        return dungeons.GetClosestPointOfInterest(0, 0)!.Position;
    }

    /// <summary>
    /// Positive notches zoom in and negative ones out. The notches are turned one at a time with
    /// three frames after each, and the final two seconds let the zoom come to rest.
    /// </summary>
    void Turn(EngineObject over, int notches)
    {
        for (int i = 0; i < Math.Abs(notches); i++)
        {
            _play.Rig.Wheel(over, Math.Sign(notches));
            _play.Rig.Step(3);
        }
        _play.Run(2);
    }

    StrategicMapCameraControllerData WaitForOverview()
    {
        // The pattern asks for exactly one controller, and one that has finished its opening
        // movement and obeys the player, so that clicks and keys after this call take effect.
        _play.Until(() => _play.Rig.FindAll<StrategicMapCameraController>() is [{ CameraState: StrategicMapCameraController.State.UserControlled }],
            "in the overview");
        return _play.Seen<StrategicMapCameraControllerData>();
    }

    /// <summary>
    /// A march that a test moves by hand, so that its position is known exactly at each moment.
    /// </summary>
    sealed class Walker : IWmRunningMarch
    {
        public Vector3 SnapPoint { get; set; }
    }
}
