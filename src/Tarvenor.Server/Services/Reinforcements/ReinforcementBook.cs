using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Resources;

namespace Tarvenor.Server.Services.Reinforcements;

/// How many troops of allies a city takes in, and how many there are.
sealed class ReinforcementBook(World world, MarchBook marches, Economy economy, BotRoster bots)
{
    const int BOT_CAPACITY_PER_LEVEL = 1000;

    /// Those on the way to the city and those that are there.
    public IEnumerable<MarchRow> To(long host) => marches.All.Where(march =>
        march.Errand == Shr.MarchType.MarchType_REINFORCEMENT && march.TargetPlayer == host && march.Stage != MarchStage.Returning);

    public int Taken(long host) => To(host).Sum(march => march.Troops.Sum(troop => troop.Ready));

    /// 0 for a player without an alliance hall, and for nobody.
    public int Limit(long host)
    {
        if (bots.Find(host) is { } bot) return BOT_CAPACITY_PER_LEVEL * bot.PalaceLevel;
        return world.Table<PlayerRow>().Get(host) == null ? 0
            : (int)economy.Capacity(host, Shr.CapacityType.CapacityType_REINFORCEMENTS, Shr.ModifierTarget.ModifierTarget_REINFORCEMENT_CAPACITY);
    }

    public int Room(long host) => Math.Max(0, Limit(host) - Taken(host));
}
