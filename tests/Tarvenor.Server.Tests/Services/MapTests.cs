/*
 * Checks the world map: how it is filled, renewed, watched and searched, and which requests it
 * refuses. Look is the centre of most tests, since asking for an area creates what belongs there
 * and also makes the player its watcher, who then hears of changes by MapInvalidate.
 * InvalidationsAfter counts these pushes for one action. Clock moves the expiry of things on,
 * Server.Run and Change reach the tables directly, and Restart shows what was saved.
 */
using Tarvenor.Rules;
using Tarvenor.Server.Core;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Tests.Services;

public sealed class MapTests : CityTest
{
    const string CROCODILE = "MONSTER_ASSASSIN_CROCODILE";
    const int HOUR = 3600, DAY = 24 * HOUR;

    /// <summary>A sector that is far from the start sectors.</summary>
    static readonly TileArea s_wilderness = new MapSector(8).Area;

    /// <summary>
    /// Needed for Server.Developer, whose command InvalidationsAfter uses as its end marker.
    /// </summary>
    protected override ServerOptions Configure(ServerOptions options) => options with { Developer = true };

    [Fact]
    public async Task The_world_holds_all_neighbours_and_never_two_things_on_a_tile()
    {
        var views = new List<Resp.Viewport>();
        // Looks at every sector before the table is read below, because a sector is filled at the
        // first look.
        foreach (var sector in MapSector.All) views.Add(await Look(sector.Area));

        var bots = views.SelectMany(view => view.mapCities).Select(city => city.playerInfo!).Where(player => player.id >= BotRoster.FIRST_ID).ToList();
        Assert.Equal(300, bots.Select(bot => bot.name).Distinct().Count());
        // The bots form 20 alliances of 10 to 15 members.
        var sizes = bots.Where(bot => bot.alliance != null).CountBy(bot => bot.alliance!.tag).Select(alliance => alliance.Value).ToList();
        Assert.Equal((20, 10, 15), (sizes.Count, sizes.Min(), sizes.Max()));
        // A building can show up in the views of several sectors, so it is counted by its id.
        Assert.Equal(10, views.SelectMany(view => view.allianceBuildings).DistinctBy(building => building.id).Count());
        Assert.Equal(new Tile(318, 318), Tile.Of(Assert.Single(views.SelectMany(view => view.throneWarsLocations)).locationLowerLeftCoordinate));

        // Takes all tiles that a thing covers, not just its corner, so that overlaps of large
        // things are found too.
        var tiles = await Server.Run(world => world.Table<MapThingRow>().All.SelectMany(thing => thing.Footprint.Tiles()).ToList());
        // The player's city is no MapThingRow, so its tile is added by hand.
        tiles.Add(await Home());
        Assert.Distinct(tiles);
        Assert.DoesNotContain(tiles, tile => WorldLayout.IsRiverMargin(tile.X, tile.Y));
        // Monsters grow stronger from sector to sector: those of view 12 have more than twice the
        // average level of those of view 2.
        Assert.True(views[12].monsters.Average(monster => monster.level) > 2 * views[2].monsters.Average(monster => monster.level));
    }

    [Fact]
    public async Task A_login_populates_nothing_and_the_first_look_finds_easy_targets_around_the_city()
    {
        var home = await Home();
        Assert.Equal(1, MapSector.Of(home).Level);
        // The city has its place already, but the login has created no things on the map.
        Assert.Empty(await Server.Run(world => world.Table<MapThingRow>().All.ToList()));

        var view = await Look(home.Around(17));
        Assert.Contains(view.mapCities, city => city.playerId == 2 && Tile.Of(city.coordinates) == home);
        Assert.True(view.monsters.Count(monster => monster.level <= 2) >= 6);
        Assert.True(view.farmingGrounds.Count >= 6);
    }

    [Fact]
    public async Task Three_monsters_that_the_player_may_attack_are_always_near()
    {
        var home = await Home();
        // Each round removes all easy monsters that it finds, so the next look has to provide at
        // least three new ones.
        for (int round = 0; round < 3; round++)
        {
            var view = await Look(home.Around(25));
            var easy = view.monsters.Where(monster => monster.level == 1 && Tile.Of(monster.coordinates).DistanceTo(home) <= 25).ToList();
            Assert.True(easy.Count >= 3);
            foreach (var monster in easy) Assert.Null(await Player.Ask("game/api/map/expire_coordinates", monster.coordinates));
        }
    }

    /// <summary>
    /// A monster lives for 6 hours at most. Seven hours therefore outlast all that were there, and
    /// 400 days show that a long absence makes no difference.
    /// </summary>
    [Theory]
    [InlineData(7 * HOUR)]
    [InlineData(400 * DAY)]
    public async Task A_sector_renews_itself_however_long_nobody_looks(int seconds)
    {
        var before = await Look(s_wilderness);
        Clock.Advance(seconds);
        // No renewal is waiting after the time has passed, so an unwatched sector causes no work
        // until the next look.
        Assert.Empty(await Server.Run(world => world.Table<JobRow>().All.Where(job => job.Kind == "map_renewal").ToList()));

        var after = await Look(s_wilderness);
        // No monster has survived, and their number may be up to five lower than before.
        Assert.Empty(after.monsters.Select(monster => monster.id).Intersect(before.monsters.Select(monster => monster.id)));
        Assert.InRange(after.monsters.Count, before.monsters.Count - 5, before.monsters.Count);
        Assert.All(after.monsters, monster => Assert.InRange(monster.expiresAt - (long)Clock.Exact, 1, 6 * HOUR));
        // Bot cities stay where they are, as the renewal is about things that expire.
        Assert.Equal(before.mapCities.Select(city => (city.playerId, Tile.Of(city.coordinates))),
            after.mapCities.Select(city => (city.playerId, Tile.Of(city.coordinates))));
    }

    [Fact]
    public async Task The_watcher_hears_of_an_expiry_and_of_the_successor()
    {
        var before = await Look(s_wilderness);
        var first = before.monsters.MinBy(monster => monster.expiresAt)!;
        await Player.Ask("game/api/map/expire_coordinates", first.coordinates);
        Assert.IsType<Resp.MapInvalidate>(Assert.Single(await Player.HearPush()).Message);
        // The place stays empty at first, and this look also makes the player hear of the next
        // change.
        Assert.Equal(before.monsters.Count - 1, (await Look(s_wilderness)).monsters.Count);

        // The successor comes within 300 seconds and has an id of its own.
        Clock.Advance(300);
        Assert.IsType<Resp.MapInvalidate>(Assert.Single(await Player.HearPush()).Message);
        var after = await Look(s_wilderness);
        Assert.Equal(before.monsters.Count, after.monsters.Count);
        Assert.DoesNotContain(after.monsters, monster => monster.id == first.id);
    }

    [Fact]
    public async Task The_watcher_hears_of_the_successor_in_time_although_a_renewal_has_failed_before()
    {
        await Player.Ask("game/api/map/expire_coordinates", (await Look(s_wilderness)).monsters[0].coordinates);
        await Player.HearPush();
        await Change(world =>
        {
            // Puts the job into the state after a failure: due since START, but not to be tried
            // again for an hour.
            var renewal = world.Table<JobRow>().Edit(world.Table<JobRow>().All.Single(job => job.Kind == "map_renewal"));
            (renewal.Due, renewal.RetryAt) = ((long)START, (long)START + HOUR);
        });
        await Look(s_wilderness);
        // One push within 300 seconds means that the new look did not leave the successor waiting
        // for the retry.
        Assert.Equal(1, await InvalidationsAfter(() => Task.Run(() => Clock.Advance(300))));
    }

    [Fact]
    public async Task Only_changes_in_the_watched_rectangle_are_pushed()
    {
        await Look(new Tile(470, 500).Around(20));
        // The monster stands 30 tiles beside the centre of the watched area, so it causes no push.
        Assert.Equal(0, await InvalidationsAfter(() => Place(new(500, 500))));

        var moved = Request(new Tile(500, 500).Around(20));
        // Moves the watched area over the monster but asks for a single tile, as a client does
        // that already has the rest.
        var request = new Req.MapPartialViewport { complete = moved, parts = [Request(new(500, 500, 500, 500))] };
        var strips = await Player.Ask<Resp.PartialViewport>("map/partial_get", request);
        Assert.Equal(moved.ToBytes(), strips.completeViewport!.ToBytes());
        Assert.Equal(CROCODILE, Assert.Single(Assert.Single(strips.viewport).monsters).monsterIdentifier);
        // Two changes without a look in between are told by one push.
        Assert.Equal(1, await InvalidationsAfter(async () =>
        {
            await Player.Ask("game/api/map/expire_coordinates", new Tile(500, 500).ToMessage());
            await Place(new(500, 500));
        }));

        await Look(new Tile(500, 500).Around(20));
        // Leaving the map ends the watching, so the last change stays unheard.
        await Player.Ask("map/leave");
        Assert.Equal(0, await InvalidationsAfter(() => Player.Ask("game/api/map/expire_coordinates", new Tile(500, 500).ToMessage())));
    }

    [Fact]
    public async Task A_city_that_moves_or_drops_its_shield_changes_the_map()
    {
        var home = await Home();
        await Look(home.Around(3));
        Assert.Equal(1, await InvalidationsAfter(() => Player.Ask("city/deactivateshield")));

        // Looks again, because one push stands for all changes until the next look.
        await Look(home.Around(3));
        Assert.Equal(1, await InvalidationsAfter(() => Player.Ask("game/api/city/teleport", new Tile(500, 500).ToMessage())));
        Assert.DoesNotContain((await Look(home.Around(3))).mapCities, city => city.playerId == 2);
        Assert.Equal(new(500, 500), Tile.Of((await Player.Ask<Resp.PlaceableCoordinates>("map/player_coordinates", new Req.PlayerId { id = 2 })).coordinates));
    }

    [Fact]
    public async Task Things_are_found_by_id_also_after_a_restart()
    {
        // The bot is found by its id before anyone has looked at its sector.
        var bot = await Player.Ask<Resp.PlaceableCoordinates>("map/player_coordinates", new Req.PlayerId { id = 1100 });
        var before = await Look(s_wilderness);
        await Restart();
        await Player.Enter();

        // Equal bytes mean that ids, places and expiry times all come back from the saved world.
        Assert.Equal(before.ToBytes(), (await Look(s_wilderness)).ToBytes());
        Assert.Equal(1100, Assert.Single((await Look(Tile.Of(bot.coordinates).Square(1))).mapCities).playerId);
        var ground = before.farmingGrounds[0];
        var found = await Player.Ask<Resp.PlaceableCoordinates>("map/coordinates", new Req.Placeable { id = ground.id });
        Assert.Equal((ground.id, Tile.Of(ground.coordinates)), (found.id, Tile.Of(found.coordinates)));
        Assert.Equal(ground.ToBytes(), (await Player.Ask("map/farmingground_info", new Req.Placeable { id = ground.id }))!.ToBytes());
    }

    [Fact]
    public async Task Bad_requests_are_refused_or_cut()
    {
        var view = await Look(s_wilderness);
        await Refused(UNKNOWN_ID, "map/coordinates", new Req.Placeable { id = 7 });
        await Refused(UNKNOWN_ID, "map/player_coordinates", new Req.PlayerId { id = 1300 });
        // The id exists but belongs to a monster, and in the same way the city below is nothing
        // that can expire.
        await Refused(UNKNOWN_ID, "map/farmingground_info", new Req.Placeable { id = view.monsters[0].id });
        await Refused(UNKNOWN_ID, "game/api/map/expire_coordinates", view.mapCities[0].coordinates);
        // A tile outside the map is unknown, while one that is taken or lies in the river is the
        // wrong place.
        await Refused(UNKNOWN_ID, "game/api/city/teleport", new Tile(640, 3).ToMessage());
        await Refused(WRONG_PLACE, "game/api/city/teleport", view.monsters[0].coordinates);
        await Refused(WRONG_PLACE, "game/api/city/teleport", new Tile(128, 60).ToMessage());
        await Refused(LIMIT_REACHED, "game/api/setupmap/placemonster",
            new Req.Monster { identifier = CROCODILE, level = 21, coordinates = new() { x = 9, y = 9 } });

        var huge = await Look(new(int.MinValue, int.MinValue, int.MaxValue, int.MaxValue));
        // The answer is cut to the first 200 tiles in both directions. The lower bound of 190
        // shows that it is not cut further than that.
        Assert.InRange(huge.monsters.Max(monster => Math.Max(monster.coordinates!.x, monster.coordinates.y)), 190, 199);
        // A rectangle whose maximum lies below its minimum is empty, not an error.
        Assert.Empty((await Look(new(300, 300, 200, 200))).monsters);
    }

    [Fact]
    public async Task A_dungeon_burns_with_its_last_apostate_and_goes_with_him()
    {
        var dungeon = (await Look(s_wilderness)).dungeons[0];
        int apostates = await Server.Run(_ => DungeonRules.Info(Server.Get<MapBook>().Find(dungeon.id)!).apostates.Count);
        var tile = Tile.Of(dungeon.coordinates).Square(1);
        // With three apostates lastApostate is false, false and then true; the third kill removes
        // the dungeon.
        for (int left = apostates; left > 0; left--)
        {
            Assert.Equal(left == 1, Assert.Single((await Look(tile)).dungeons).lastApostate);
            await Player.Ask("game/api/map/kill_apostate", dungeon.coordinates);
        }
        Assert.Empty((await Look(tile)).dungeons);
    }

    [Theory]
    [InlineData(false, 66)]     // saved before the map existed
    [InlineData(true, 128)]     // a newer map has a river at this position
    public async Task A_saved_city_gets_a_free_tile(bool isPlaced, int x)
    {
        // Changes the saved row directly. The next reading of the state must then bring a new
        // place in a sector of level 1.
        await Server.Run(world =>
        {
            var city = world.Table<CityRow>().Edit(2)!;
            city.IsPlaced = isPlaced;
            city.X = x;
            city.Y = 64;
            return city;
        });
        var home = await Home();
        Assert.NotEqual(new(x, 64), home);
        Assert.Equal(1, MapSector.Of(home).Level);
    }

    static Req.MapViewport Request(TileArea area) => new() { minX = area.MinX, minY = area.MinY, maxX = area.MaxX, maxY = area.MaxY, zoomLevel = 1 };

    async Task<Tile> Home() => Tile.Of((await State()).city!.coordinates);

    async Task<Resp.Viewport> Look(TileArea area)
    {
        var view = await Player.Ask<Resp.Viewport>("map/get", Request(area));
        // The answer repeats the requested rectangle unchanged, even if its content was cut.
        Assert.Equal(Request(area).ToBytes(), view.viewport!.ToBytes());
        return view;
    }

    async Task Place(Tile tile) => Assert.Null(await Player.Ask(
        "game/api/setupmap/placemonster", new Req.Monster { identifier = CROCODILE, level = 3, healthPercentage = 100, coordinates = tile.ToMessage() }));

    /// <summary>Counts the pushes up to one that is triggered afterwards as an end marker.</summary>
    async Task<int> InvalidationsAfter(Func<Task> action)
    {
        await action();
        await Server.Developer.Run(2, "vip/points", ("points", 1));
        int count = 0;
        while (await Player.HearPush() is var pushes && !pushes.Any(push => push.Message is Shr.PlayerInfo))
            count += pushes.Count(push => push.Message is Resp.MapInvalidate);
        return count;
    }
}
