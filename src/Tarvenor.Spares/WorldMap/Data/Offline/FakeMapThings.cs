/*
 * Builds the messages for the offline map's things: the caller chooses id and area, and the other
 * varying properties are drawn from the generator it passed in. Player supplies the owners of
 * cities and farming grounds, Building the part that citadels and resource buildings have in
 * common, and LowerLeft and UpperRight turn areas into corner coordinates. The caller goes on
 * drawing from the same generator, so the number and order of draws here decide what comes after.
 * Object initializers draw in the order they are written.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.WorldMap.Geometry;
using static Tarvenor.Proto.Shared.AllianceBuildingType;

namespace Tarvenor.WorldMap.Data;

/// <summary>Makes the random cities, monsters and other things of the offline map.</summary>
sealed class FakeMapThings(Random dice)
{
    const int NUMBER_OF_FAKEALLIANCES = 5, NUMBER_OF_FAKEPLAYERS = 200;
    /// <summary>Above every id that a sample player has.</summary>
    const int FIRST_PLAYER_ID = 1000;
    /// <summary>The last second of 2099.</summary>
    const long EXPIRES_AT = 4_102_444_799;
    /// <summary>
    /// These are margins added on each side, not widths: a citadel 3 wide gets a territory of 3 + 2
    /// * 6 = 15 tiles, a throne 4 wide a battleground of 44.
    /// </summary>
    const int TERRITORY_SIZE = 6, BATTLEGROUND_SIZE = 20;

    static readonly Shr.AllianceInfo[] s_fakeAlliances =
        [.. Enumerable.Range(1, NUMBER_OF_FAKEALLIANCES).Select(i => new Shr.AllianceInfo { id = i, name = $"Alliance #{i}", tag = $"A{i}" })];

    public static Resp.MapThroneWarsLocation Throne(long id, WmRect area) => new()
    {
        id = id,
        locationId = "base.thronewars.location_throne",
        locationLowerLeftCoordinate = LowerLeft(area),
        locationUpperRightCoordinate = UpperRight(area),
        battlegroundLowerLeftCoordinate = LowerLeft(area, BATTLEGROUND_SIZE),
        battlegroundUpperRightCoordinate = UpperRight(area, BATTLEGROUND_SIZE),
    };

    public Resp.MapCity City(long id, WmRect area)
    {
        var player = Player();
        return new() { city = new() { id = id, name = player.name, power = player.power }, coordinates = LowerLeft(area), playerInfo = player };
    }

    /// <summary>
    /// Next leaves out its upper bound: resources run from 1 to 3, levels from 1 to 10, and two of
    /// three draws give an occupier.
    /// </summary>
    public Resp.MapFarmingGround FarmingGround(long id, WmRect area) => new()
    {
        id = id,
        coordinates = LowerLeft(area),
        resource = (Shr.ResourceName)dice.Next(1, 4),
        currentAmount = 120,
        level = dice.Next(1, 11),
        occupier = dice.Next(3) < 2 ? Player() : null,
        expiresAt = EXPIRES_AT,
    };

    public Resp.MapDungeon Dungeon(long id, WmRect area) => new() { id = id, coordinates = LowerLeft(area), level = dice.Next(1, 11), expiresAt = EXPIRES_AT };

    /// <summary>
    /// The guardian table must hold at least one entry, or the lookup by index throws.
    /// </summary>
    public Resp.MapMonster Monster(long id, WmRect area) => new()
    {
        id = id,
        coordinates = LowerLeft(area),
        monsterIdentifier = GuardianTable.All[dice.Next(GuardianTable.All.Count)].Id,
        level = dice.Next(1, 21),
        evolution = dice.Next(1, GuardianTable.HIGHEST_EVOLUTION + 1),
        healthPercentage = 100,
        expiresAt = EXPIRES_AT,
    };

    public Resp.MapAllianceBuilding Citadel(long id, WmRect area)
    {
        var citadel = Building(id, area, AllianceBuildingType_CITADEL);
        // HasRoom looks at the citadel's own tiles only, so the territories of neighbours can
        // overlap; order takes the id and so differs between them.
        citadel.territories.Add(new()
        {
            lowerLeftCoordinate = LowerLeft(area, TERRITORY_SIZE),
            upperRightCoordinate = UpperRight(area, TERRITORY_SIZE),
            order = id,
        });
        return citadel;
    }

    /// <summary>
    /// Reaches from FOOD_MILL to GOLD_MINE, both included, as long as CITADEL is the value just
    /// before FOOD_MILL: if the three were 1, 2 and 5, Next(4) would add 0 to 3 to 2.
    /// </summary>
    public Resp.MapAllianceBuilding ResourceBuilding(long id, WmRect area) =>
        Building(id, area, AllianceBuildingType_FOOD_MILL + dice.Next(AllianceBuildingType_GOLD_MINE - AllianceBuildingType_CITADEL));

    static Shr.Coordinates LowerLeft(WmRect area, int margin = 0) => new() { x = area.X - margin, y = area.Y - margin };
    /// <summary>
    /// X2 and Y2 lie just past the area, but the message names the last tile inside: an area 3 wide
    /// from 10 ends at 12.
    /// </summary>
    static Shr.Coordinates UpperRight(WmRect area, int margin = 0) => new() { x = area.X2 - 1 + margin, y = area.Y2 - 1 + margin };

    Resp.MapAllianceBuilding Building(long id, WmRect area, Shr.AllianceBuildingType type) => new()
    {
        id = id,
        type = type,
        level = dice.Next(1, 4),
        state = Shr.AllianceBuildingState.AllianceBuildingState_ACTIVE,
        isConstructed = true,
        allianceInfo = Alliance(),
        lowerLeftCoordinate = LowerLeft(area),
        upperRightCoordinate = UpperRight(area),
    };

    Shr.AllianceInfo Alliance() => s_fakeAlliances[dice.Next(s_fakeAlliances.Length)];

    /// <summary>
    /// Id, level and alliance are separate draws, so the same player can turn up again with another
    /// level and alliance. Power runs from 9,000 to 180,000.
    /// </summary>
    Shr.PlayerInfo Player()
    {
        int id = FIRST_PLAYER_ID + dice.Next(NUMBER_OF_FAKEPLAYERS);
        int level = dice.Next(1, 21);
        return new() { id = id, name = $"Player #{id}", avatar = 1, palaceLevel = level, power = 9000 * level, alliance = Alliance() };
    }
}
