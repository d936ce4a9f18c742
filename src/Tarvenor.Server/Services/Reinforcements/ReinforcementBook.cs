using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Resources;

namespace Tarvenor.Server.Services.Reinforcements;

/// <summary>The reinforcements of cities and their limits.</summary>
sealed class ReinforcementBook(World world, MarchBook marches, Economy economy, BotRoster bots)
{
    const int BOT_CAPACITY_PER_LEVEL = 1000;

    /// <summary>Returns the reinforcements in the city and those on their way to it.</summary>
    public IEnumerable<MarchRow> To(long host) => marches.All.Where(march =>
        march.Errand == Shr.MarchType.MarchType_REINFORCEMENT && march.TargetPlayer == host && march.Stage != MarchStage.Returning);

    public int Taken(long host) => To(host).Sum(march => march.Troops.Sum(troop => troop.Ready));

    /// <summary>Returns 0 for a player without an alliance hall, and for no player.</summary>
    public int Limit(long host)
    {
        if (bots.Find(host) is { } bot) return BOT_CAPACITY_PER_LEVEL * bot.PalaceLevel;
        return world.Table<PlayerRow>().Get(host) == null ? 0
            : (int)economy.Capacity(host, Shr.CapacityType.CapacityType_REINFORCEMENTS, Shr.ModifierTarget.ModifierTarget_REINFORCEMENT_CAPACITY);
    }

    public int Room(long host) => Math.Max(0, Limit(host) - Taken(host));
}
