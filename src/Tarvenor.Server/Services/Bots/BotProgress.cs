using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Bots;

/// <summary>The growth of bots since the first player joined the world: fast at first, then ever slower, and at a different speed for each bot.
/// So their ranks change.
/// Battles take some of their power for as long as a city needs to recover.</summary>
sealed class BotProgress(World world, StaticDataBook definitions)
{
    const double SLOWEST = 0.02, FASTEST = 0.2;
    const int PACES = 10;

    /// <summary>Buildings and research keep the rest.</summary>
    const double LARGEST_LOSS = 0.5;

    double Days => Math.Max(0, world.Now - world.Table<PlayerRow>().All.Min(player => (long?)player.CreatedAt) ?? 0) / (double)DAY;

    /// <param name="start">The value at the start of the world.</param>
    /// <param name="kind">Distinguishes the bot's values, which grow at different speeds.</param>
    public long Of(Bot bot, long start, int kind)
    {
        double pace = SLOWEST + (FASTEST - SLOWEST) * ((bot.Id + kind) * 7 % PACES) / (PACES - 1);
        return (long)(start * (1 + pace * Math.Log(1 + Days)));
    }

    public long PowerOf(Bot bot)
    {
        long power = Of(bot, bot.Power, kind: 0);
        return power - Math.Min(LossOf(bot), (long)(power * LARGEST_LOSS));
    }

    /// <summary>Each new loss restarts the recovery.</summary>
    public void Lose(Bot bot, long power)
    {
        if (power == 0) return;
        world.Table<BotLossRow>().Add(bot.Id, "", new() { Power = LossOf(bot) + power, RecoveredAt = world.Now + definitions.Data.cityBurnedDuration });
    }

    long LossOf(Bot bot) => world.Table<BotLossRow>().Get(bot.Id) is { } row && row.RecoveredAt > world.Now ? row.Power : 0;
}
