using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using static Tarvenor.Proto.Shared.AllianceBuildingState;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// Bots guard the finished buildings that their alliance holds. Nobody sees them come: they are there as soon as it matters.
sealed class BotGuards(World world, MapBook map, BuildingArmies armies, MarchBook marches, AllianceBook alliances, BotRoster bots)
{
    const int GUARDS = 4, SHARE_OF_ARMY = 2;
    const long RECOVERY = 3600;

    /// Call before it counts who is inside. After a defeat, the guards need an hour to return.
    public void Man(MapThingRow building)
    {
        var site = building.Site!;
        if (site.GuardsLostAt + RECOVERY > world.Now || site.State is not (AllianceBuildingState_ACTIVE or AllianceBuildingState_INVADED)) return;
        int missing = GUARDS - armies.Inside(building).Count(march => alliances.IsBot(march.Owner));
        var free = alliances.MembersOf(site.HolderId).Select(member => bots.Find(member.Owner)).OfType<Bot>()
            .Where(bot => marches.Of(bot.Id).Count == 0).OrderByDescending(bot => bot.PalaceLevel);
        foreach (var bot in free.Take(missing).ToArray()) Place(bot, building);
    }

    /// Enemies have beaten them, or their allies have sent them home.
    public void Lose(MapThingRow building) => map.Edit(building).Site!.GuardsLostAt = world.Now;

    void Place(Bot bot, MapThingRow building)
    {
        if (map.CityOf(bot.Id) is not { } home) return;
        marches.Add(bot.Id, new()
        {
            Type = Shr.MarchType.MarchType_GARRISON,
            Errand = Shr.MarchType.MarchType_GARRISON,
            Stage = MarchStage.AtTarget,
            HasArrived = true,
            TargetType = Shr.TargetType.TargetType_ALLIANCE_BUILDING,
            TargetId = building.Id,
            Origin = home.Tile,
            Target = building.Tile,
            StartAt = world.Now,
            ArrivalAt = -1,
            TravelSeconds = (int)Math.Ceiling(home.Tile.DistanceTo(building.Tile)),
            Troops = BotArmies.MarchOf(bot, SHARE_OF_ARMY),
        });
    }
}
