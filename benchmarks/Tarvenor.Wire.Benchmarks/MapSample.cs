/*
 * Builds one large Viewport message as input for the wire benchmarks: 900 cities, 250 marches, 350
 * farming grounds, 450 monsters and 50 dungeons. Create fills the lists through Make, and City and
 * Player derive their values from the index, so names, levels and optional parts vary in a regular
 * pattern. The message types come through the extern alias, which keeps them apart from types of
 * the same name in other references.
 */
extern alias ours;
using ours::Tarvenor.Proto.Response;
using ours::Tarvenor.Proto.Shared;
using static Tarvenor.Wire.Benchmarks.Pieces;
using MapViewport = ours::Tarvenor.Proto.Request.MapViewport;

namespace Tarvenor.Wire.Benchmarks;

/// <summary>The data of a busy section of the world map: 2,000 objects.</summary>
static class MapSample
{
    /// <summary>
    /// A fixed time instead of the real clock keeps the time fields equal from run to run.
    /// </summary>
    const long NOW = 1_750_000_000;

    /// <summary>
    /// Each kind of object has its own range of ids, so they do not overlap. Where the index is
    /// divisible by 4, a farming ground has an occupier and a gathering rate of 12; the others have
    /// null and 0, so both present and absent nested messages occur.
    /// </summary>
    public static Viewport Create() => new()
    {
        viewport = new MapViewport { minX = 400, maxX = 520, minY = 300, maxY = 380, zoomLevel = 1 },
        mapCities = Make(900, City),
        marches = Make(250, i => new March
        {
            id = 95_000 + i,
            player = Player(i),
            startAt = NOW,
            arrivalAt = NOW + 300,
            lastUpdated = NOW,
            marchType = MarchType.MarchType_MONSTERATTACK,
            origin = Place(),
            target = Place(),
        }),
        farmingGrounds = Make(350, i => new MapFarmingGround
        {
            id = 80_000 + i,
            resource = ResourceName.ResourceName_FOOD,
            amountMax = 500_000,
            currentAmount = 320_000,
            level = 1 + i % 6,
            coordinates = Place(),
            expiresAt = NOW + i,
            occupier = i % 4 == 0 ? Player(i) : null,
            gatherPerSecond = i % 4 == 0 ? 12 : 0,
        }),
        monsters = Make(450, i => new MapMonster
        {
            id = 90_000 + i,
            evolution = i % 5,
            level = 1 + i % 60,
            healthPercentage = 100 - i % 7,
            monsterIdentifier = Monsters[i % Monsters.Length],
            expiresAt = NOW + i,
            coordinates = Place(),
        }),
        dungeons = Make(50, i => new MapDungeon { id = 99_000 + i, level = 1 + i % 10, expiresAt = NOW + i, coordinates = Place() }),
    };

    /// <summary>
    /// Repeats some of the owner's values beside the nested owner. For i = 8 the owner has no
    /// alliance, so its name and tag become empty strings, and the shield is 0, because only
    /// multiples of 5 get one.
    /// </summary>
    static MapCity City(int i)
    {
        // Created once, so that the repeated values agree with playerInfo.
        var owner = Player(i);
        return new()
        {
            city = new() { id = 70_000 + i, name = $"City of {owner.name}", power = owner.power, shieldActiveUntil = i % 5 == 0 ? NOW : 0 },
            palaceLevel = owner.palaceLevel,
            allianceName = owner.alliance?.name ?? "",
            allianceTag = owner.alliance?.tag ?? "",
            coordinates = Place(),
            playerId = owner.id,
            playerInfo = owner,
        };
    }

    /// <summary>
    /// The same index gives equal values in a new object. For i = 53 the id is 5053, the name
    /// Player0053, the power 654,285, the palace level 24 and the alliance tag S03. Multiples of 4
    /// have no alliance.
    /// </summary>
    static PlayerInfo Player(int i) => new()
    {
        id = 5000 + i,
        name = $"Player{i:0000}",
        power = 12_345L * i,
        avatar = i % 40,
        palaceLevel = 1 + i % 30,
        vipLevel = i % 12,
        tutorialStatus = PlayerTutorialStatus.PlayerTutorialStatus_IN_GAME,
        allianceRank = AllianceRank.AllianceRank_RANK_2,
        alliance = i % 4 == 0 ? null : new() { id = i % 50, name = $"Sons of the River {i % 50}", tag = $"S{i % 50:00}", memberCount = 48, power = 9_000_000 },
    };
}
