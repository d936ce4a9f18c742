/*
 * Plays the client against a real server and follows alliance buildings through placing, building,
 * guarding, gathering, recapture and tearing down. Commands and direct changes to the server's
 * books set up each situation, then clicks or dialog calls drive the client. What the server
 * changes reaches the client only later, so tests wait with Until or WaitFor before they read its
 * models. PlaceCitadel, FindRoom and Finish shorten the parts that a test does not examine.
 */
using Tarvenor.Core;
using Tarvenor.Engine.Testing;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Players;
using Tarvenor.Server.Services.AllianceBuildings;
using Tarvenor.Server.Services.AlliancePowers;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.AllianceBuildings.Boosts;
using Tarvenor.Ui.Screens.AllianceBuildings.Widgets;
using Tarvenor.Ui.Screens.MarchSetups.Armies;
using Tarvenor.Ui.Screens.Marches;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Vocabulary;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;

namespace Tarvenor.Play.Tests;

/// <summary>The leader of an alliance builds a citadel, from the overview to its completion, with clicks against the real server.</summary>
public sealed class AllianceBuildingTests : IDisposable
{
    /// <summary>
    /// REACH limits, in tiles around the home city, where FindRoom searches. SIZE is the edge of a
    /// building's square, so 3 means nine tiles.
    /// </summary>
    const int REACH = 25, SIZE = 3;

    readonly PlayRig _play = new();
    readonly MapPlayer _map;

    public AllianceBuildingTests()
    {
        _play.PlayUntilCity();
        _map = new(_play);
    }

    public void Dispose() => _play.Dispose();

    /// <summary>
    /// Fetched anew at each use, so a Reload in between cannot leave a test with an earlier
    /// instance.
    /// </summary>
    IAllianceBuildingsDataProvider Buildings => _play.Get<IAllianceBuildingsDataProvider>();

    [Fact]
    public void A_citadel_is_built_guarded_and_torn_down()
    {
        _play.KillServer();
        _play.RestartServer(pace: 2);
        // The client has to start over after the server was replaced, and only then is the
        // alliance filled.
        _play.Reload();
        _play.Command("alliance/fill", ("members", 3));
        // PlaceCitadel reads the alliance's id from this client model, so the membership has to
        // arrive first.
        _play.Until(() => _play.Get<PlayerModel>().HasAlliance, "member of an alliance");
        _play.Command("alliance/research_divine_power", new Req.DivinePower { id = "DP_AB_CONSTRUCTION_SPEED_1" });
        long citadel = PlaceCitadel();

        DialogType.AllianceBuildingsOverview.OpenDialog(closeOthers: true);
        _play.Until(() => _play.Sees("Waiting for builders"), "told what the citadel waits for");
        // Nobody is at work yet, so no scaffold may be visible.
        Assert.DoesNotContain(_play.Rig.FindAll<WmAllianceBuilding>(), pictured => pictured.m_scaffoldMesh!.ActiveInHierarchy);
        var tile = Buildings.GetAllianceBuildingInfo(citadel)!.Coordinates[0];
        _play.Click($"Go to {tile.x}:{tile.y}");
        _play.WaitFor(DialogType.AllianceBuildingInfo);
        _map.WaitForCamera();

        _play.Click("Build");
        _play.WaitFor(DialogType.MarchSetup);
        _play.Run(0.5);
        _play.Until(() => _play.Sees("30 of 100 troops"), "shown the army");
        // Read before the start button closes the set-up. Further down it is compared with the
        // rate that the building really gets.
        float promised = _play.Get<UiMarchSetupViewModelAllianceBuildingConstruction>().GetTotalStatValue(UiTroopStat.ConstructionPoints, out _);
        _play.Rig.Click(_play.Seen<UiMarchSetupStartButton>());
        _play.WaitFor(DialogType.Invalid);
        // The rate counts only once the troops have arrived, so the march gets a generous limit of
        // 300.
        _play.RunUntil(() => Buildings.GetAllianceBuildingInfo(citadel)!.CurrentTroopCapacity > 0, 300, "at work");
        Assert.Equal(promised, Buildings.GetAllianceBuildingInfo(citadel)!.ConstructionPointsPerSecond, 0.001);

        _map.FlyTo(tile, WmEntityType.AllianceBuilding);
        _play.WaitFor(DialogType.AllianceBuildingInfo);
        _play.Click("Enter");
        _play.Until(() => _play.Sees("Under construction") && _play.Sees("Leave"), "shown the builders");
        // Completes the building on the server instead of waiting for the builders.
        Finish(citadel);
        _play.Until(() => _play.Sees("Guarded"), "told that the builders stay as guards");

        _play.Click("Leave");
        _play.Until(() => _play.Sees("Without guards") && _play.Sees("Send troops"), "shown that they have left");
        _play.Click("Tear down");
        _play.Until(() => _play.Sees("Tear it down?"), "asked");
        _play.Rig.Click(_play.Seen<Ui.Framework.Boxes.UiMessageBox>().m_btOptionA);
        _play.WaitFor(DialogType.Invalid);
        Assert.Null(Buildings.GetAllianceBuildingInfo(citadel));
    }

    [Fact]
    public void Who_has_no_alliance_is_told_at_once_that_a_rally_needs_one()
    {
        _play.Command("city/max_city");
        // Lifts the limit on travel, so that the distance to the building cannot be the reason for
        // a refusal.
        _play.Server.Get<StaticDataBook>().Data.maximumTravelDistance = 100_000;
        _map.Enter();
        // First throws if the world holds no finished alliance building, so the test relies on the
        // server having placed one.
        var building = _play.Ask(_ => _play.Server.Get<AllianceBuildingBook>().All.First(thing => thing.Site!.IsConstructed));
        _map.FlyTo(new(building.X, building.Y), WmEntityType.AllianceBuilding);
        _play.WaitFor(DialogType.AllianceBuildingInfo);
        _play.Click("Start a rally");
        _play.Until(() => _play.Sees("Join an alliance first: rallies need friends."), "told what is missing");
    }

    [Fact]
    public void A_click_on_the_roof_or_the_name_of_a_building_does_not_mean_the_ground_behind_it()
    {
        _map.Enter();
        var building = _play.Ask(_ => _play.Server.Get<AllianceBuildingBook>().All.First(thing => thing.Site!.IsConstructed));
        _map.FlyTo(new(building.X, building.Y));
        var plate = _play.Seen<WmAllianceBuildingView>().GetUnitMarker(new(building.X, building.Y))!.m_plate;
        // Several buildings may be in the scene; the one nearest to the point the camera looks at
        // is the one flown to.
        var tip = _play.Rig.FindAll<WmAllianceBuilding>().Select(part => part.m_buildingRenderer.Bounds)
            .MinBy(bounds => Vector3.Distance(bounds.Center, _map.Camera.CurrentLookAt));
        // Takes a point at 80 percent of the height: bounds from 0 to 10 give 8. So high up, the
        // ground seen behind the building belongs to other tiles.
        var roof = UiManager.Instance!.GetSceneCamera()!.WorldToScreenResolutionInvariant(tip.Center with { Y = tip.Min.Y + tip.Size.Y * 0.8f });
        foreach (var point in new[] { new(roof.X, roof.Y), TestRig.PointOf(plate) })
        {
            _play.Rig.Click(point);
            _play.WaitFor(DialogType.AllianceBuildingInfo);
            // Closes the dialog and lets things settle, so that the second point has to open it by
            // itself.
            UiView.DialogManager!.CloseAll(immediate: false);
            _play.WaitFor(DialogType.Invalid);
            _play.Run(1);
        }
    }

    [Fact]
    public void The_watchtower_and_the_list_of_marches_lead_to_a_mine_of_the_alliance()
    {
        _play.Command("alliance/fill", ("members", 3));
        _play.Until(() => _play.Get<PlayerModel>().HasAlliance, "member of an alliance");
        int alliance = _play.Get<PlayerModel>().AllianceId;
        // Found before the change begins, because FindRoom puts its own question to the server.
        var corner = FindRoom();
        _play.Change(world =>
        {
            const Shr.AllianceBuildingType mine = Shr.AllianceBuildingType.AllianceBuildingType_GOLD_MINE;
            var level = _play.Server.Get<AllianceBuildingBook>().Level(mine, 1);
            var site = AllianceSite.Finished(alliance, level, world.Now);
            // Size must match the square that FindRoom has checked, or the mine could overlap its
            // neighbours.
            _play.Server.Get<MapBook>().Add(new() { Kind = MapThingKind.AllianceBuilding, Building = mine, Level = 1, Size = SIZE, Site = site }, corner);
        });
        // The watchtower opens in the mode chosen here, and the mine is expected in its list of
        // farming grounds.
        UiView.SelectionModel.SelectedWatchtowerMode = WmEntityType.FarmingGround;
        DialogType.Watchtower.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Watchtower);
        _play.Until(() => _play.Sees("Gold mine"), "offered the mine");
        _play.Run(1);
        _play.Click("Gold mine");
        _play.WaitFor(DialogType.AllianceBuildingInfo);
        _map.WaitForCamera();

        // Gives the city troops to send; without them the set-up would have no army to start.
        _play.Command("troops/set", new Req.TroopDataList { troops = [new() { troopId = Shr.TroopId.TroopId_TROOP_T1_DAMAGER, amount = 50 }] });
        _play.Click("Gather");
        _play.WaitFor(DialogType.MarchSetup);
        _play.Run(1);
        _play.Rig.Click(_play.Seen<UiMarchSetupStartButton>());
        _play.WaitFor(DialogType.Invalid);
        DialogType.Marches.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Marches);
        var dialog = _play.Seen<UiMarchesDialog>();
        // The list must have a chosen entry, and its march must have become an occupier, before
        // the button can lead to the mine.
        _play.RunUntil(() => dialog.m_list.ChosenEntry is { } army
            && UiView.Data.ExtendedMarchDataProvider.GetWmMarchType(army.MarchId) == WmMarchType.Occupier, 300, "gathering");
        _play.Run(1);
        _play.Rig.Click(dialog.m_goToButton);
        _play.WaitFor(DialogType.AllianceBuildingInfo);
    }

    /// <summary>The building is chosen in the list, while another city with a shield is selected on the map.</summary>
    [Fact]
    public void A_lost_building_is_taken_back_from_the_list()
    {
        _play.Command("city/max_city");
        _play.Command("alliance/fill", ("members", 6));
        _play.Until(() => _play.Get<PlayerModel>().HasAlliance, "member of an alliance");
        _play.Server.Get<StaticDataBook>().Data.maximumTravelDistance = 100_000;
        int alliance = _play.Get<PlayerModel>().AllianceId;
        var book = _play.Server.Get<AllianceBuildingBook>();
        var building = _play.Ask(_ => book.All.First(thing => thing.Site!.IsConstructed));
        _play.Change(_ =>
        {
            // The right side of the tuple is read before anything is assigned. With owner 7 and
            // player's alliance 12, InvaderId becomes 7 and AllianceId 12: the player's alliance
            // is the one that lost the building.
            var site = book.Edit(building);
            (site.InvaderId, site.AllianceId, site.State) = (site.AllianceId, alliance, Shr.AllianceBuildingState.AllianceBuildingState_INVADED);
        });
        // The books were changed behind the client's back, so it has to load the new state.
        _play.Reload();
        _map.FlyTo(_map.Home, WmEntityType.City);

        DialogType.AllianceBuildingsOverview.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.AllianceBuildingsOverview);
        _play.Run(1);
        UiView.SelectionModel.SetSelectedAllianceBuilding(Buildings.GetAllianceBuildingInfo(building.Id)!.Type, building.Id);
        DialogType.AllianceBuildingMain.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.AllianceBuildingMain);
        Assert.False(_play.Sees("Tear down"));
        // The bonuses of a lost building must be shown as closed; entries that are hidden do not
        // count.
        Assert.All(_play.Rig.FindAll<UiBoostEntry>().Where(bonus => bonus.SceneObject.ActiveInHierarchy), bonus => Assert.True(bonus.m_row.Closed));
        _play.Rig.Click(_play.Seen<UiAllianceBuildingInvadedBottomComponent>().m_recaptureButton);
        _play.WaitFor(DialogType.MarchSetup);
        _play.Run(1);
        // Measured to the building chosen in the list. A march aimed at the tile selected on the
        // map would show another distance.
        float way = UiView.Data.CityDataProvider.GetDistanceFromPlayerCity(building.Tile.X, building.Tile.Y);
        Assert.Equal(way, _play.Get<UiMarchSetupViewModelRally>().GetMarchDistance(), 0.1f);
        _play.Rig.Click(_play.Seen<UiMarchSetupStartButton>());
        _play.Until(() => _play.Sees("You lose your shield!"), "asked");
    }

    [Fact]
    public void The_card_of_a_building_does_not_replace_a_letter_that_was_begun_since_the_click()
    {
        _play.Command("alliance/fill", ("members", 3));
        _play.Until(() => _play.Get<PlayerModel>().HasAlliance, "member of an alliance");
        var tile = Buildings.GetAllianceBuildingInfo(PlaceCitadel())!.Coordinates[0];
        _map.Enter();
        _map.FlyTo(tile);
        // Holds the server's answer back until SetResult, and so has to be set before the tap that
        // asks for it.
        var answer = _play.DelayAnswer("alliance/building/info");
        _map.Tap(tile);
        _play.Run(0.5);
        DialogType.CreateMail.OpenDialog(closeOthers: true);
        answer.SetResult();
        _play.Run(1);
        // The late answer may still select the building, but the letter has to stay the current
        // dialog.
        Assert.Equal((WmEntityType.AllianceBuilding, DialogType.CreateMail),
            (UiView.SelectionModel.SelectedWmEntityType, UiView.DialogManager!.GetCurrentDialogType()));
    }

    /// <summary>Uses the nearest free ground, after the alliance has researched the building.</summary>
    long PlaceCitadel()
    {
        int alliance = _play.Get<PlayerModel>().AllianceId;
        // Grants the required power directly on the server, so that no research has to be waited
        // for.
        _play.Change(_ => _play.Server.Get<AlliancePowerBook>().Edit(alliance, "DP_AB_CITADEL_1").Level = 1);
        var corner = FindRoom();
        bool isPlaced = false;
        // The extent is counted from the corner tile: with SIZE 3 it is 2, so a corner at 10:20
        // reaches to 12:22.
        _play.Get<AllianceBuildingOrders>().Place(
            AllianceBuildingType.Citadel, new(corner.X, corner.Y, SIZE - 1, SIZE - 1), done: () => isPlaced = true);
        // The id is asked for only after the confirmation, when the client can know the building.
        _play.Until(() => isPlaced, "told that the citadel is placed");
        return Buildings.GetBuildingIdForPlayerAlliance(AllianceBuildingType.Citadel);
    }

    /// <summary>The nearest free ground that is large enough for a building.</summary>
    Tile FindRoom()
    {
        var home = new Tile(_map.Home.x, _map.Home.y);
        // Sorted by distance, so First returns the nearest match and throws if there is none
        // within REACH. All nine tiles must be free of a landlord, not just the corner.
        return _play.Ask(_ => home.Around(REACH).Tiles().OrderBy(tile => tile.DistanceTo(home)).First(tile =>
            _play.Server.Get<MapBook>().HasRoom(tile.Square(SIZE)) && tile.Square(SIZE).Tiles().All(IsNobodys)));

        bool IsNobodys(Tile tile) => _play.Server.Get<BuildingPlaces>().LandlordOf(tile) == 0;
    }

    /// <summary>Adds the missing construction points.</summary>
    void Finish(long citadel) => _play.Let(push =>
    {
        var book = _play.Server.Get<AllianceBuildingBook>();
        var building = book.Get(citadel);
        // Sets the points to exactly what this level needs. Recount has to follow, so that the
        // progress is worked out from the new number and can be pushed to the client.
        book.Edit(building).Points = book.LevelOf(building).constructionPoints;
        _play.Server.Get<BuildingProgress>().Recount(building, push);
    });
}
