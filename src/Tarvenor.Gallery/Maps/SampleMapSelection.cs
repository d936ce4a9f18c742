/*
 * Puts a city, monster, farming ground or dungeon into the map's data models and marks its tile as
 * selected. The methods for these entities first go through SelectTile, which sets up the player's
 * city and the selection, and then refresh the entity's own model with one message for a one-tile
 * area. The models come from the binder of Context.Root and the time from UiView.Data, so both
 * must exist before a call.
 */
using Tarvenor.Core;
using Tarvenor.Gallery.Samples;
using Tarvenor.Model.Cities;
using Tarvenor.Model.Players;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.Gallery.Maps;

/// <summary>Adds an entity to the sample player's map and selects it like a click.</summary>
static class SampleMapSelection
{
    /// <summary>
    /// A constant, since SelectDungeon needs it in a default parameter value.
    /// </summary>
    public const int HOUR = 3600;
    public static readonly IntVector2 Home = new(262, 103), Near = new(270, 110), Far = new(600, 600);

    public static long Now => UiView.Data.ServerTimeModel.CurrentTime;

    /// <summary>
    /// Builds a new object on every read, so a change to one result does not reach the next.
    /// </summary>
    public static Shr.AllianceInfo OwnAlliance => new() { id = 1, name = "Children of the River", tag = "NIL" };
    public static Shr.PlayerInfo Self => Get<PlayerModel>().PlayerInfo!;
    public static Shr.PlayerInfo Ally => new() { id = 8, name = "Amunet", avatar = 5, palaceLevel = 9, power = 64_200, alliance = OwnAlliance };

    public static Shr.PlayerInfo Enemy =>
        new() { id = 9, name = "Khalid", avatar = 8, palaceLevel = 11, power = 121_750, alliance = new() { id = 2, name = "Desert Storm", tag = "SET" } };

    /// <summary>
    /// Changes the live player object, from which SelectTile builds the home city. Call it before
    /// selecting, so that the alliance is there from the start.
    /// </summary>
    public static void JoinAlliance() => Self.alliance = OwnAlliance;

    public static void SelectTile(IntVector2 tile, WmEntityType type = WmEntityType.Tile)
    {
        Get<PlayerCityModel>().Initialize(City(Self, Home), Now);
        UiView.SelectionModel.UpdateSelectedCoordinates(tile, type);
    }

    /// <summary>
    /// The shield time counts from now: 3600 gives an hour, and the default 0 gives a shield that
    /// ends at the current time.
    /// </summary>
    public static void SelectCity(Shr.PlayerInfo owner, IntVector2 tile, long shieldSeconds = 0)
    {
        SelectTile(tile, WmEntityType.City);
        var city = City(owner, tile);
        city.city!.shieldActiveUntil = Now + shieldSeconds;
        Get<WmCityDataModel>().Refresh(Square(tile), new() { mapCities = [city] }, increaseUpdateIndex: false);
    }

    /// <summary>
    /// Overwrites the coordinates and the expiry of the monster passed in; the expiry becomes 5 *
    /// 3600 = 18,000 seconds from now. The definitions go into the model before the monster does.
    /// </summary>
    public static void Select(Resp.MapMonster monster, IntVector2 tile)
    {
        SelectTile(tile, WmEntityType.Monster);
        monster.coordinates = At(tile);
        monster.expiresAt = Now + 5 * HOUR;
        Get<WmMonsterDataModel>().InitializeStaticData(SampleWorld.Definitions());
        Get<WmMonsterDataModel>().Refresh(Square(tile), new() { monsters = [monster] }, increaseUpdateIndex: false);
    }

    public static void Select(Resp.MapFarmingGround ground)
    {
        SelectTile(Near, WmEntityType.FarmingGround);
        ground.coordinates = At(Near);
        ground.expiresAt = Now + 30 * HOUR;
        Get<WmFarmingGroundDataModel>().Refresh(Square(Near), new() { farmingGrounds = [ground] }, increaseUpdateIndex: false);
    }

    public static void SelectDungeon(IntVector2 tile, long seconds = 9 * HOUR)
    {
        SelectTile(tile, WmEntityType.Dungeon);
        var dungeon = new Resp.MapDungeon { id = 50, level = 5, coordinates = At(tile), expiresAt = Now + seconds };
        Get<WmDungeonDataModel>().Refresh(Square(tile), new() { dungeons = [dungeon] }, increaseUpdateIndex: false);
    }

    static Resp.MapCity City(Shr.PlayerInfo owner, IntVector2 tile) =>
        new() { city = new() { id = owner.id, name = owner.name, power = owner.power }, coordinates = At(tile), playerId = owner.id, playerInfo = owner };

    static Shr.Coordinates At(IntVector2 tile) => new() { x = tile.x, y = tile.y };
    static WmRect Square(IntVector2 tile) => new(tile.x, tile.y, 1, 1);
    static T Get<T>() where T : class => Context.Root!.Binder.Get<T>();
}
