using Tarvenor.Server.Core;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// Lets bots attack the buildings that players' alliances hold: only while one of the players is in the game, and with long pauses.
sealed class BuildingRaids(
    World world, AllianceBuildingBook buildings, BuildingArmies armies, BotMarches bots, Landlords landlords, AllianceBook alliances,
    StaticDataBook definitions, ServerOptions options) : IFollowUp
{
    const string JOB = "alliance_building_raid";
    const int MINUTE = 60, LEAST_WARNING = 10 * MINUTE, FEWEST_TROOPS = 50;
    const double WEAKEST = 0.6, STRONGEST = 1.1;
    const long PAUSE = 24 * 3600;

    public int Rank => 20;

    public void Follow(long player, PushQueue push)
    {
        if (!options.HostileBots || alliances.MemberOf(player) is not { } member) return;
        foreach (var building in buildings.All.Where(building => building.Site!.HolderId == member.AllianceId && IsTarget(building)))
        {
            string target = BuildingProgress.TargetOf(building);
            if (!world.IsPlanned(JOB, 0, target)) world.Plan(world.Now + world.Dice().Next(60 * MINUTE, 240 * MINUTE), JOB, 0, target);
        }
    }

    [Job(JOB)]
    void Raid(JobRow job, PushQueue push)
    {
        if (buildings.Find(long.Parse(job.Target)) is { } building && IsTarget(building)) SetOut(building);
    }

    /// <param name="seconds">How long they are on their way; 0 for the usual time.</param>
    /// <returns>Null if no bot is free.</returns>
    public MarchRow? SetOut(MapThingRow building, int seconds = 0)
    {
        if (bots.Enemy(building) is not { } bot) return null;
        buildings.Edit(building).RaidedAt = world.Now;
        double power = armies.Inside(building).Sum(march => march.Troops.Sum(troop => (double)troop.Ready * definitions.Troop(troop.Id).power));
        int powerOfOne = definitions.Troop(BotArmies.Army(bot, 1).First().Id).power;
        int size = (int)Math.Clamp(power * double.Lerp(WEAKEST, STRONGEST, world.Dice().NextDouble()) / powerOfOne, FEWEST_TROOPS, int.MaxValue);
        List<MarchTroop> troops = [.. BotArmies.Army(bot, size).Select(part => new MarchTroop { Id = part.Id, Ready = part.Amount })];
        return bots.SetOut(bot, building, Shr.MarchType.MarchType_RALLY_ATTACK, troops, seconds > 0 ? seconds : LEAST_WARNING);
    }

    bool IsTarget(MapThingRow building) =>
        building.Site is { IsConstructed: true } site && site.RaidedAt + PAUSE <= world.Now && landlords.AreOnline(building);
}
