using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using static Tarvenor.Proto.Shared.AllianceBuildingState;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Guards the throne and the finished buildings of bot alliances with bots. They are created without a march when they are needed.</summary>
sealed class BotGuards(World world, MapBook map, BuildingArmies armies, MarchBook marches, BotMuster muster, AllianceBook alliances)
{
    /// <summary>The number of bots on guard.</summary>
    const int GUARDS = 4;
    /// <summary>What the army of each is divided by: half of it guards a building, and all of it the throne.</summary>
    const int PART_AT_BUILDING = 2, PART_AT_THRONE = 1;
    const long RECOVERY = HOUR;

    /// <summary>Call this before the armies inside are counted.</summary>
    public void Man(MapThingRow building)
    {
        var site = building.Site!;
        if (site.State is AllianceBuildingState_ACTIVE or AllianceBuildingState_INVADED) Man(building, site.HolderId, site.GuardsLostAt);
    }

    /// <param name="alliance">The alliance that holds the place.</param>
    /// <param name="lostAt">The time at which the guards were last lost. They return after an hour.</param>
    public void Man(MapThingRow place, int alliance, long lostAt)
    {
        if (lostAt + RECOVERY > world.Now) return;
        foreach (var guard in armies.Inside(place).Where(IsTired).ToArray()) marches.Remove(guard);
        int missing = GUARDS - armies.Inside(place).Count(march => alliances.IsBot(march.Owner));
        var free = alliances.BotsOf(alliance).Where(muster.IsFree).OrderByDescending(bot => bot.PalaceLevel);
        foreach (var bot in free.Take(missing).ToArray()) Place(bot, place);
    }

    /// <summary>Called when the building has changed hands or allies have sent the guards home.</summary>
    public void Lose(MapThingRow building) => map.Edit(building).Site!.GuardsLostAt = world.Now;

    /// <summary>True for bots who have been on guard for a day. Others take their place, so that losses do not last for ever.</summary>
    bool IsTired(MarchRow march) =>
        march.Errand == Shr.MarchType.MarchType_GARRISON && march.StartAt + DAY <= world.Now && alliances.IsBot(march.Owner);

    void Place(Bot bot, MapThingRow place)
    {
        if (map.CityOf(bot.Id) is not { } home) return;
        marches.Add(bot.Id, new()
        {
            Type = Shr.MarchType.MarchType_GARRISON,
            Errand = Shr.MarchType.MarchType_GARRISON,
            Stage = MarchStage.AtTarget,
            HasArrived = true,
            TargetType = BotCrews.TargetOf(place),
            TargetId = place.Id,
            Origin = home.Tile,
            Target = place.Tile,
            StartAt = world.Now,
            ArrivalAt = -1,
            TravelSeconds = (int)Math.Ceiling(home.Tile.DistanceTo(place.Tile)),
            Troops = muster.MarchOf(bot, place.Kind == MapThingKind.Throne ? PART_AT_THRONE : PART_AT_BUILDING),
        });
    }
}
