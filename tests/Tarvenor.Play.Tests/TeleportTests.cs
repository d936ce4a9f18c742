/*
 * Plays teleports through the client's own screens against a server in the same process, with
 * PlayRig driving the client and MapPlayer working the map on top of it. The constructor brings
 * the game up to a city first, and xUnit builds a new instance for each test case, so no state
 * passes between tests. Client state is read through UiView, while server state is read or changed
 * through Ask, Change and Let. A change on one side reaches the other only after a while, which is
 * why the tests wait with Until before they assert.
 */
using Tarvenor.Core;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Vocabulary;
using Tarvenor.WorldMap.Entities;

namespace Tarvenor.Play.Tests;

/// <summary>Tests teleports to a selected and to a random tile.</summary>
public sealed class TeleportTests : IDisposable
{
    const string CARPET = "ITEM_SPECIAL_TELEPORT";

    readonly PlayRig _play = new();
    readonly MapPlayer _map;

    public TeleportTests()
    {
        _play.PlayUntilCity();
        _map = new(_play);
    }

    public void Dispose() => _play.Dispose();

    [Fact]
    public void A_carpet_survives_a_refusal_and_then_moves_the_city_to_the_tile_tapped_last()
    {
        // Exactly one carpet is bought, so a count of 1 after the refusal and 0 after the move
        // shows which attempt used it up.
        _play.Command("items/add", new Req.ItemBuy { itemId = CARPET, amount = 1 });
        _map.Enter();
        var (home, first) = (_map.Home, FreeTileInView());
        _map.Tap(first);
        _play.Click("Move here");
        _play.WaitFor(DialogType.Teleport);

        // An object appears on the tile before the client is notified.
        _play.Change(_ =>
            _play.Server.Get<MapBook>().Add(new() { Kind = MapThingKind.Monster, Type = "MONSTER_SIEGE_RHINO", Level = 1 }, new(first.x, first.y)));
        _play.Rig.Click(_play.Rig.Label("Use"));
        _play.Until(() => _play.Sees("No free place"), "told that the tile is taken");
        _play.Click("OK");
        // The teleport dialog has to be up again after the refusal, because the next tile is
        // tapped while it is open.
        _play.WaitFor(DialogType.Teleport);
        Assert.Equal((home, 1), (_map.Home, UiView.Data.ItemsDataProvider.GetAvailableAmount(CARPET)));

        _play.Rig.Click(_play.Seen<WmCityView>().GetUnitMarker(home)!.m_plate);         // means the ground behind the name
        // The tile is read from the selection, since it depends on which ground lies behind the
        // plate on the screen. It must differ from the first one, or the click would not have
        // changed the choice.
        var second = UiView.SelectionModel.SelectedMapPosition;
        Assert.NotEqual(first, second);
        _play.Click("Use");
        _play.WaitFor(DialogType.Invalid);
        // Both tiles are checked, so a moment in which the client knows the city at both places
        // does not count as moved.
        _play.Until(() => UiView.Data.CityDataProvider.HasCity(second.x, second.y) && !UiView.Data.CityDataProvider.HasCity(home.x, home.y), "moved");
        Assert.Equal((second, 0), (_map.Home, UiView.Data.ItemsDataProvider.GetAvailableAmount(CARPET)));
    }

    [Fact]
    public void A_city_cannot_move_right_beside_the_throne_and_the_player_is_told_why()
    {
        var tile = _play.Ask(_ => MapStore.ThroneClearing.Tiles().First(_play.Server.Get<MapGround>().IsFree));
        _map.FlyTo(new(tile.X, tile.Y));
        _map.Tap(new(tile.X, tile.Y));
        _play.Click("Move here");
        _play.Until(() => _play.Sees("The ground around the throne must stay free. Choose a place outside the red border."), "told why");
    }

    [Fact]
    public void A_city_whose_troops_are_away_is_offered_no_teleport_until_they_are_home()
    {
        const string away = "Troops are away. Wait until all are home, then move your city.";
        _map.Enter();
        _map.Open(DialogType.Monster, thing => thing is { Kind: MapThingKind.Monster, Level: 1 });
        _play.Click("Attack");
        _play.WaitFor(DialogType.MarchSetup);
        _play.Run(1);
        _play.Rig.Click(_play.Seen<UiMarchSetupStartButton>());
        _play.WaitFor(DialogType.Invalid);
        // The view is still where the monster was, and FreeTileInView searches around the point
        // the camera looks at.
        _map.FlyTo(_map.Home);
        _map.Tap(FreeTileInView());
        _play.Click("Move here");
        _play.Until(() => _play.Sees(away), "told why");
        Assert.False(_play.Sees("Use") || _play.Sees("300"));
        // The dialog stays open without another click, so the message has to give way by itself
        // once the troops return.
        _play.RunUntil(() => !_play.Sees(away), seconds: 600, "able to move");
    }

    [Fact]
    public void The_way_to_the_alliance_is_offered_only_as_long_as_the_player_has_one()
    {
        _play.Command("alliance/fill", ("members", 2));
        _play.Command("alliance/demote");
        _map.Enter();
        _map.Tap(FreeTileInView());
        _play.Click("Move here");
        _play.WaitFor(DialogType.Teleport);
        Assert.False(_play.Sees("Join alliance"));
        long player = _play.PlayerId;
        // The player leaves on the server and not by a click, so the open dialog must learn of it
        // from the pushed news.
        _play.Let(push => _play.Server.Get<Membership>().Leave(player, push));
        _play.Until(() => _play.Sees("Join alliance"), "told that the offer needs an alliance");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_lost_random_teleport_gives_the_screen_back_and_the_next_one_arrives(bool startsOnMap)
    {
        // Change does not notify the client, so the reload after it is what makes the new amount
        // known there.
        _play.Change(world => world.Table<ResourceRow>().Edit(2, "ResourceName_ENERGY")!.Amount = 60);
        _play.Reload();
        if (startsOnMap) _map.Enter();
        var home = _map.Home;
        // Only the next request is lost: the first click on Teleport fails, and the second one
        // gets through.
        _play.LoseNext("teleport/random");
        _play.Run(1);
        UiView.OverlayStack!.Push(OverlayType.RandomTeleport, null);
        _play.Run(1);

        _play.Click("Teleport");
        _play.Run(3);
        Assert.Equal(home, _map.Home);
        _play.Click("OK");
        _play.Click("Teleport");

        _play.Until(() => _map.Home != home && _play.Application.OnMap && !UiView.Data.TeleportDataProvider.HasNewRandomTeleportLocation(), "moved");
        _map.WaitForCamera();
        Assert.Equal(_map.Home, _map.LookAt);
        _play.Until(() => _play.Get<IDynamicMapDataProvider>().HasEntityOfType(WmEntityType.City, _map.Home), "shown his city at its new place");
        // A tap that opens the city's dialog proves that the map takes input again after the
        // overlay.
        _map.Tap(_map.Home);
        _play.WaitFor(DialogType.City);
    }

    /// <summary>Returns a tile just north of the screen's centre, where neither the card nor the list of tasks covers it.</summary>
    IntVector2 FreeTileInView()
    {
        var middle = _map.LookAt;
        // With the camera at (100, 100) the area runs from (95, 101) to (105, 104). A tile counts
        // only if the tiles around it are free too, and the one nearest to the middle wins.
        var tile = _play.Ask(_ => new TileArea(middle.x - 5, middle.y + 1, middle.x + 5, middle.y + 4).Tiles()
            .Where(each => each.Around(1).Tiles().All(_play.Server.Get<MapBook>().IsFree)).MinBy(each => each.DistanceTo(new(middle.x, middle.y))));
        return new(tile.X, tile.Y);
    }
}
