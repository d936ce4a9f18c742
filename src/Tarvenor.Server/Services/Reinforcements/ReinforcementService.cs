using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Resources;

namespace Tarvenor.Server.Services.Reinforcements;

/// Answers how many troops of allies a city can still take in.
[GameService("reinforcement")]
sealed class ReinforcementService(World world, MarchBook marches, Economy economy, BotRoster bots)
{
    const int BOT_CAPACITY_PER_LEVEL = 1000;

    [Method("info")]
    Answer Info(Req.PlayerId request) => new Resp.ReinforcementInfo
    {
        playerId = request.id,
        currentCapacity = marches.All
            .Where(march => march.Errand == Shr.MarchType.MarchType_REINFORCEMENT && march.TargetPlayer == request.id && march.Stage != MarchStage.Returning)
            .Sum(march => march.Troops.Sum(troop => troop.Ready)),
        capacityLimit = Limit(request.id),
    };

    int Limit(long player)
    {
        if (bots.Find(player) is { } bot) return BOT_CAPACITY_PER_LEVEL * bot.PalaceLevel;
        if (world.Table<PlayerRow>().Get(player) == null) throw Refusal.UnknownId();
        return (int)economy.Capacity(player, Shr.CapacityType.CapacityType_REINFORCEMENTS, Shr.ModifierTarget.ModifierTarget_REINFORCEMENT_CAPACITY);
    }
}
