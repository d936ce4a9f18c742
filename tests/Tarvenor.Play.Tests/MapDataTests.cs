/*
 * Compares what the client holds and draws on the world map with the map book of the rig's own
 * server. xUnit builds a new instance for each test, so the constructor gives each one a fresh
 * game that already stands on the map. A test then disturbs something, such as the camera, the
 * clock, the server or a single answer, lets game time run, and mostly ends in
 * AssertMapShowsTheWorld. Server state is read and changed through Ask and Let, and game time
 * passes in Run, Until and the camera waits, so a change needs such a step before the client can
 * show it.
 */
using Tarvenor.Core;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.Play.Tests;

/// <summary>Tests that the map matches the server's world after changes of the camera, the world and the connection.</summary>
public sealed class MapDataTests : IDisposable
{
    const EntityFlags POINT_ENTITIES = EntityFlags.City | EntityFlags.Monster | EntityFlags.FarmingGround | EntityFlags.Dungeon;

    readonly PlayRig _play = new();
    readonly MapPlayer _map;

    public MapDataTests()
    {
        _map = new(_play);
        _play.PlayUntilCity();
        _play.Run(2);
        _map.Enter();
    }

    public void Dispose() => _play.Dispose();

    /// <summary>
    /// The sector numbers count row by row in a world of 5 x 5 sectors with 640 / 5 = 128 tiles a
    /// side. Tile (256, 256) lies where four sectors meet: columns 1 and 2 in rows 1 and 2 give 6,
    /// 7, 11 and 12. Tile (320, 316) is near the middle of column 2, row 2, so just 2 * 5 + 2 = 12
    /// may remain and the other three must have been released.
    /// </summary>
    [Fact]
    public void Dragging_jumping_and_returning_from_the_city_show_the_servers_world()
    {
        AssertMapShowsTheWorld();
        _map.FlyTo(new(250, 120));
        foreach (var pixels in new Vector2[] { new(-900, 0), new(-900, -500), new(-900, -500), new(900, -500), new(900, 0), new(900, 500), new(900, 500) })
        {
            Drag(pixels);
            AssertMapShowsTheWorld();
        }
        _map.FlyTo(new(256, 256));
        Assert.Equal([6, 7, 11, 12], HeldSectors());
        _map.FlyTo(new(320, 316));
        Assert.Equal([12], HeldSectors());
        AssertMapShowsTheWorld();
        Assert.NotNull(_play.Get<WmThroneWarsLocationDataModel>().GetThroneWarsLocation(321, 321));

        _play.Click("City");
        _play.Until(() => _play.Application.InsideCity, "in the city");
        _play.Run(1);
        Assert.Equal(0, _play.Get<WmMonsterDataModel>().Count);
        // Seven hours pass on the clock while the map is closed, so data kept from the first visit
        // would no longer match the server's when the map opens again.
        _play.Command("clock/advance", ("seconds", 7 * 3600));
        _map.Enter();
        _play.Run(3);
        AssertMapShowsTheWorld();
    }

    [Fact]
    public void What_appears_and_expires_shows_without_moving_the_camera()
    {
        var tile = PlaceMonsterNearHome(lifetime: 20);
        _play.Run(1.5);
        Assert.NotNull(DrawnAt(tile));

        // Together with the 1.5 seconds above, 21.5 seconds have passed, which is more than the
        // monster's lifetime of 20.
        _play.Run(20);
        Assert.Null(_play.Get<WmMonsterDataModel>().GetPointOfInterest(tile));
        AssertMapShowsTheWorld();
    }

    /// <summary>Such as the one when the player's troops come home.</summary>
    [Fact]
    public void A_click_opens_a_card_also_while_a_change_near_by_is_being_fetched()
    {
        var ground = _map.Find(thing => thing.Kind == MapThingKind.FarmingGround);
        IntVector2 tile = new(ground.X, ground.Y);
        _map.FlyTo(tile);
        PlaceMonsterNearHome(lifetime: 600);
        // The wait ends as soon as the client stops counting the tile as known, so the tap falls
        // between the notice of the change and the arrival of the new data.
        _play.Until(() => !_play.Get<WmDataModel>().Contains(tile.x, tile.y), "told of the change");
        _map.Tap(tile);
        _play.WaitFor(DialogType.FarmingGround);
    }

    [Fact]
    public void Changes_that_were_missed_while_the_server_was_away_are_caught_up_with()
    {
        _play.KillServer();
        _play.RestartServer();
        // The monster is placed before the client gets any time to run after the restart. The
        // second one below then shows that news arrives within 1.5 seconds again, without the long
        // wait.
        PlaceMonsterNearHome(lifetime: 600);
        _play.Run(20);
        AssertMapShowsTheWorld();

        var tile = PlaceMonsterNearHome(lifetime: 600);
        _play.Run(1.5);
        Assert.NotNull(DrawnAt(tile));
    }

    [Fact]
    public void A_player_who_joins_an_alliance_sees_his_new_friends_wherever_he_looks()
    {
        Tile home = new(_map.Home.x, _map.Home.y);
        // The bot whose city is farthest from home is chosen, so that the city is looked at away
        // from the player's own surroundings. Each bot must have a city, and the chosen one an
        // alliance, or the test stops with an exception.
        var (friend, city) = _play.Ask(_ =>
        {
            var map = _play.Server.Get<MapBook>();
            return _play.Server.Get<BotRoster>().All.Select(bot => (bot.Id, map.CityOf(bot.Id)!.Value.Tile)).MaxBy(bot => bot.Tile.DistanceTo(home));
        });
        _map.FlyTo(new(city.X, city.Y));
        long player = _play.PlayerId;
        _play.Let(push => _play.Server.Get<Membership>().Enter(
            player, _play.Server.Get<AllianceBook>().Of(friend)!, Shr.AllianceRank.AllianceRank_RANK_1, push));
        _play.Run(5);
        Assert.True(_play.Get<WmCityDataModel>().GetCity(city.X, city.Y)!.IsAllied);
    }

    [Theory]
    [InlineData("/map/get", false)]
    [InlineData("/map/get", true)]
    [InlineData("/map/partial_get", false)]
    [InlineData("/map/partial_get", true)]
    public void A_lost_or_late_answer_is_made_up_for(string path, bool isOnlyLate)
    {
        var release = new TaskCompletionSource();
        int disturbed = 0;
        _play.Server.Disturb = http =>
        {
            // The path is compared first, so other requests do not raise the counter, and just the
            // first request to the path is disturbed. A repeated request gets its normal answer.
            // The increment is atomic because requests may be handled on several threads.
            bool isDisturbed = http.Request.Path == path && Interlocked.Increment(ref disturbed) == 1;
            if (isDisturbed && isOnlyLate) http.Response.OnStarting(() => _play.HoldBack(release.Task));
            return Task.FromResult(isDisturbed && !isOnlyLate);         // true sends an empty response
        };
        // A change near home makes the client ask for the map anew, while dragging makes it ask
        // for the parts that come into view.
        if (path == "/map/get") PlaceMonsterNearHome(lifetime: 600);
        else for (int i = 0; i < 3; i++) Drag(new(900, 0));
        _play.Run(3);
        release.SetResult();
        _play.Run(4);

        // Without a disturbed request the comparison below would pass and prove nothing.
        Assert.NotEqual(0, disturbed);
        AssertMapShowsTheWorld();
        Assert.False(_play.Get<WmViewportModel>().HasPendingServerRequests);
    }

    /// <summary>
    /// The pointer rests for 0.3 seconds before the release, so the camera does not glide on from
    /// the pull.
    /// </summary>
    void Drag(Vector2 pixels)
    {
        _map.Pull(pixels);
        _play.Run(0.3);
        _play.Rig.Release();
        _map.WaitForCamera();
    }

    /// <summary>
    /// Returns the tile that the server picked within 4 tiles of home. The expiry is set before the
    /// monster enters the book, and the lifetime counts from the server's present time.
    /// </summary>
    IntVector2 PlaceMonsterNearHome(int lifetime)
    {
        var nearHome = new Tile(_map.Home.x, _map.Home.y).Around(4);
        var tile = _play.Ask(world =>
        {
            var book = _play.Server.Get<MapBook>();
            var monster = _play.Server.Get<Wildlife>().Monster("MONSTER_SIEGE_MONKEY", level: 7);
            monster.ExpiresAt = world.Now + lifetime;
            return book.Add(monster, book.RandomFreeTile(nearHome)!.Value).Tile;
        });
        return new(tile.X, tile.Y);
    }

    IEnumerable<int> HeldSectors() => Enumerable.Range(0, 25).Where(index => _play.Get<WmSectorManagerModel>().GetSector((ushort)index) != null);

    /// <summary>
    /// The renderer counts tiles from its sector's offset: with an offset of (256, 128), tile (300,
    /// 200) is looked up at (44, 72). The sector must be loaded, otherwise this throws.
    /// </summary>
    WmObject? DrawnAt(IntVector2 tile)
    {
        var renderer = _play.Get<WmSectorManagerModel>().GetSector(tile.x, tile.y)!.Renderer;
        return renderer.GetRenderable(tile.x - renderer.SectorOffset.x, tile.y - renderer.SectorOffset.y);
    }

    void AssertMapShowsTheWorld()
    {
        var viewport = _play.Get<WmViewportModel>();
        var known = viewport.VisibleRectOnServer;
        // X2 and Y2 lie one past the last known tile: X = 100 and X2 = 160 stand for columns 100
        // to 159.
        var area = new TileArea(known.X, known.Y, known.X2 - 1, known.Y2 - 1);
        var world = _play.Ask(_ =>
        {
            var book = _play.Server.Get<MapBook>();
            var things = book.ThingsIn(area).Where(thing => thing.Size == 1).Select(thing => (thing.Id, thing.Tile));
            return things.Concat(book.CitiesIn(area).Select(city => (city.Id, city.Tile))).OrderBy(thing => thing.Id).ToList();
        });
        Assert.NotEmpty(world);

        var held = new List<AbstractWmPointOfInterest>();
        // The whole world is searched and not just the known area, so an entity that the client
        // failed to drop after moving on makes the lists differ. Larger areas are removed because
        // the server's list has just things of size 1 and cities.
        _play.Get<WmQuadTreeModel>().QuadTree.GetPointOfInterests(new WmRect(0, 0, 640, 640), held);
        held.RemoveAll(entity => entity is AbstractWmAreaOfInterest);
        Assert.Equal(world, held.OrderBy(entity => entity.Id).Select(entity => (entity.Id, new Tile(entity.Position.x, entity.Position.y))));

        var onScreen = new Tile(_map.LookAt.x, _map.LookAt.y).Around(5).Tiles().ToList();
        // Intersect keeps the order of its first sequence, so both sides follow the order of
        // onScreen and can be compared directly. A tile without a loaded sector counts as
        // unmarked.
        Assert.Equal(onScreen.Intersect(world.Select(thing => thing.Tile)), onScreen.Where(IsMarked));
    }

    /// <summary>Returns whether a sector's renderer has registered a city, monster, farming ground or dungeon on the tile.</summary>
    bool IsMarked(Tile tile) =>
        _play.Get<WmSectorManagerModel>().GetSector(tile.X, tile.Y)?.Renderer is { } renderer
        && renderer.HasEntity(POINT_ENTITIES, tile.X - renderer.SectorOffset.x, tile.Y - renderer.SectorOffset.y);
}
