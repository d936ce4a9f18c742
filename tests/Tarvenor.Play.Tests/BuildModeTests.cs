/*
 * Leads an alliance through choosing the place of a building on the map. The constructor founds
 * the conditions: a city, an alliance with members, and the power that allows a citadel. Enter
 * starts the build mode by a signal and returns when the camera rests, because Drag and the clicks
 * convert tiles to points on the screen. The tests then drag, confirm, cancel or interrupt, and
 * compare WmBuildModeModel with what the map and the server show.
 */
using Tarvenor.Core;
using Tarvenor.Engine.Testing;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Players;
using Tarvenor.Server.Services.AlliancePowers;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Popups;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Affairs;
using Tarvenor.Ui.Hud.Maps;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Vocabulary;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;
using Tarvenor.WorldMap.Placements;

namespace Tarvenor.Play.Tests;

/// <summary>The leader of an alliance selects the position of a citadel with the mouse.</summary>
public sealed class BuildModeTests : IDisposable
{
    readonly PlayRig _play = new();
    readonly MapPlayer _map;

    public BuildModeTests()
    {
        _play.PlayUntilCity();
        _map = new(_play);
        _play.Command("alliance/fill", ("members", 3));
        _play.Until(() => _play.Get<PlayerModel>().HasAlliance, "member of an alliance");
        // Read here and not inside the callback, which runs for the server, while PlayerModel
        // belongs to the client.
        int alliance = Alliance;
        _play.Ask(_ => _play.Server.Get<AlliancePowerBook>().Edit(alliance, "DP_AB_CITADEL_1").Level = 1);
    }

    WmBuildModeModel Build => _play.Get<WmBuildModeModel>();
    int Alliance => _play.Get<PlayerModel>().AllianceId;

    public void Dispose() => _play.Dispose();

    [Fact]
    public void A_citadel_is_dragged_over_the_grid_and_stands_where_it_was_confirmed()
    {
        Enter();
        Assert.True(Build.CanBePlaced);
        // The game itself proposes a free place on entering. It is remembered, so that the
        // building can be brought back there.
        var (free, blocked) = (Build.BuildingPosition, BlockedTileInView());

        // The centre of the building comes to lie on the blocked tile, so its position is one tile
        // less in both directions.
        Drag(to: blocked);
        Assert.True(Build.IsGridPositionOccupied(blocked));
        Assert.Equal((false, true), (Build.CanBePlaced, IsRed()));
        // On blocked ground this click must have no effect, so the mode is still active a second
        // later.
        _play.Click("Place");
        _play.Run(1);
        Assert.True(Build.IsActive);

        // Drag moves the centre, which lies at (1, 1) from the position. Adding the same offset
        // brings the position back to exactly `free`.
        Drag(to: free + new IntVector2(1, 1));
        Assert.Equal((free, true, false), (Build.BuildingPosition, Build.CanBePlaced, IsRed()));
        var regions = _play.Get<WmAllianceRegionsModel>();
        // Nothing is built yet: the region shown here belongs to the preview, which is gone once
        // the citadel stands.
        Assert.Equal(Alliance, regions.GetRegionAtCoordinate(free.x, free.y)?.m_objectWithRegion.OwnerId);

        _play.Click("Place");
        var buildings = _play.Get<WmAllianceBuildingDataModel>();
        _play.Until(() => buildings.GetAllianceBuilding(free.x, free.y) is { Type: AllianceBuildingType.Citadel }, "shown the citadel on the map");
        Assert.False(Build.IsActive);
        Assert.Null(regions.BuildModeDummy);
        Assert.Equal(Alliance, regions.GetRegionAtCoordinate(free.x - 1, free.y)?.m_objectWithRegion.OwnerId);

        // The preview on blocked ground has the colour that the map uses for hostile things.
        bool IsRed() => _play.Seen<WmMoveMode>().GetInChildren<WmAllianceBuilding>()!.m_buildingRenderer.Tint == Theme.OnMap(Relation.Hostile);
    }

    /// <summary>Also under the bars, and where the land has been dragged away with it.</summary>
    [Theory]
    [InlineData(0, -4)]
    [InlineData(8, -4)]
    [InlineData(-8, -4)]
    [InlineData(-6, 4)]
    [InlineData(8, 5)]
    [InlineData(0, 20)]
    [InlineData(0, -20)]
    public void Its_buttons_can_be_clicked_wherever_it_stands(int x, int y)
    {
        Enter();
        // Puts the building down directly instead of dragging it, as some of these places are too
        // far from the middle to be dragged to within view.
        _play.Seen<WmMoveMode>().PutDown(_map.LookAt + new IntVector2(x, y));
        _play.Run(1);
        var overlay = _play.Seen<WmConfirmBuildOverlay>();
        Assert.All([overlay.m_confirmBtn, overlay.m_cancelBtn], button =>
        {
            var point = TestRig.PointOf(button);
            Assert.True(point is { X: > 0, Y: > 0 } && point.X < Screen.Width && point.Y < Screen.Height, $"{point} is outside the window");
            // Being inside the window is not enough: the button must also be the foremost thing at
            // its point, or a bar above it would take the click.
            Assert.Equal(button, TestRig.FrontMost(point)?.GetInParents<UiButton>());
        });
    }

    /// <summary>It could stand below them, where nobody sees it.</summary>
    [Fact]
    public void The_tasks_and_the_buttons_beside_the_map_give_way_until_its_place_is_chosen()
    {
        _map.Enter();
        Assert.Equal((true, true), Beside());
        Enter();
        Assert.Equal((false, false), Beside());
        _play.Click("Cancel");
        _play.Run(1);
        Assert.Equal((true, true), Beside());

        Enter();
        // Opening a dialog ends the mode without "Cancel". The tasks and buttons must return on
        // this way, too, once the dialog is closed.
        DialogType.Inventory.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Inventory);
        _play.Rig.Key(Key.Escape);
        _play.WaitFor(DialogType.Invalid);
        Assert.Equal((true, true), Beside());

        (bool, bool) Beside() => (_play.Rig.FindAll<UiTaskList>().Single().SceneObject.ActiveInHierarchy,
            _play.Rig.FindAll<UiStrategicMapFloater>().Single().SceneObject.ActiveInHierarchy);
    }

    [Fact]
    public void Cancelling_opening_a_dialog_and_the_overview_end_the_build_mode()
    {
        Enter();
        _play.Click("Cancel");
        Assert.False(Build.IsActive);
        // The model still holds the last position after the mode has ended. A tap there now
        // reaches the ground and offers a march, not the building.
        _map.Tap(Build.BuildingPosition + new IntVector2(1, 1));
        Assert.True(_play.Sees("Move here"));

        Enter();
        _play.Rig.Key(Key.Escape);
        Assert.False(Build.IsActive);

        Enter();
        DialogType.Inventory.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Inventory);
        Assert.False(Build.IsActive);

        Enter();
        // Zooms out notch by notch, with a few frames for each, until the map gives way to the
        // overview.
        for (int notches = 0; notches < 30; notches++)
        {
            _play.Rig.Wheel(UiManager.Instance!.SceneImage!, -1);
            _play.Rig.Step(3);
        }
        Assert.Equal((true, false), (_play.Application.OnStrategicMap, Build.IsActive));

        Enter();        // from a window that news have opened above the overview
        Assert.False(_play.Application.OnStrategicMap);
    }

    /// <summary>Such as a mill, which is placed beside the citadel of the alliance.</summary>
    [Fact]
    public void A_place_far_from_the_city_is_searched_on_the_ground_there()
    {
        // Picks a tile on purpose that is not free. CanBePlaced below then shows that a free place
        // was found near it, although the player was looking elsewhere.
        var tile = _play.Ask(_ => new TileArea(450, 450, 470, 470).Tiles().First(each => !_play.Server.Get<MapBook>().IsFree(each)));
        var building = _play.Get<IAllianceBuildingsDataProvider>().GetBuildingFullData(AllianceBuildingType.Citadel, -1)!;
        _play.Get<WmGoToBuildModeSignal>().Dispatch(building.Type, building.StaticData, building.LevelData, new(tile.X, tile.Y));
        _play.Until(() => Build.IsActive, "choosing a place");
        _map.WaitForCamera();
        Assert.True(Build.CanBePlaced);
    }

    [Fact]
    public void An_offer_that_opens_by_itself_waits_until_the_place_is_chosen()
    {
        Enter();
        _play.Get<UiPopupAutoOpener>().Enqueue(DialogType.Payment);
        // Gives the offer time to open. As opening a dialog ends the mode, the active mode shows
        // that it has waited.
        _play.Run(1);
        Assert.True(Build.IsActive);
        _play.Click("Cancel");
        _play.WaitFor(DialogType.Payment);
    }

    /// <summary>As on a slow line.</summary>
    [Fact]
    public void The_answer_to_one_building_leaves_the_player_choosing_a_place_for_the_next()
    {
        Enter();
        // The place is noted before the second Enter changes it, and the delay is set before the
        // click whose answer it holds.
        var (place, late) = (Build.BuildingPosition, _play.Delay("/place"));
        _play.Click("Place");
        // Ends the first choice while the server's answer is still on its way, so the answer
        // arrives during the second one.
        _play.Click("Cancel");
        Enter(AllianceBuildingType.FoodMill);
        late.SetResult();
        _play.Until(() => _play.Get<WmAllianceBuildingDataModel>().GetAllianceBuilding(place.x, place.y) != null, "shown the citadel on the map");
        _play.Run(1);
        Assert.True(Build.IsActive);
    }

    /// <summary>
    /// Takes the way of the alliance's building list, not that of the map. The mode does not start
    /// at once, so it is awaited before the camera.
    /// </summary>
    void Enter(AllianceBuildingType type = AllianceBuildingType.Citadel)
    {
        var building = _play.Get<IAllianceBuildingsDataProvider>().GetBuildingFullData(type, -1);
        _play.Get<AllianceBuildingPlaceSignal>().Dispatch(building!);
        _play.Until(() => Build.IsActive, "choosing a place");
        _map.WaitForCamera();
    }

    /// <summary>
    /// Searches a few tiles around the middle of the view, so that Drag can reach the result. First
    /// fails the test if all of them are free.
    /// </summary>
    IntVector2 BlockedTileInView()
    {
        var middle = _map.LookAt;
        var tile = _play.Ask(_ => new TileArea(middle.x - 4, middle.y - 2, middle.x + 4, middle.y + 3).Tiles()
            .First(each => !_play.Server.Get<MapBook>().IsFree(each)));
        return new(tile.X, tile.Y);
    }

    /// <summary>Drags the building by its centre.</summary>
    void Drag(IntVector2 to)
    {
        _play.Rig.Press(_map.PointOf(Build.BuildingPosition + new IntVector2(1, 1)));
        for (int i = 0; i < 100; i++)       // the map scrolls when the mouse is near the edges of the screen
        {
            // The point is worked out anew for each frame: when the map scrolls, the target tile
            // moves beneath the resting mouse.
            _play.Rig.MoveTo(_map.PointOf(to));
            _play.Step();
        }
        _play.Rig.Release();
        _map.WaitForCamera();
    }
}
