using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;

namespace Tarvenor.Server.Services.Bots;

/// The growth of bots since the first player joined the world: fast at first, then ever slower, and at a different speed for each bot. So their ranks change.
sealed class BotProgress(World world)
{
    const double SLOWEST = 0.02, FASTEST = 0.2;
    const int PACES = 10;

    double Days => Math.Max(0, world.Now - world.Table<PlayerRow>().All.Min(player => (long?)player.CreatedAt) ?? 0) / (double)DAY;

    /// <param name="start">The value at the start of the world.</param>
    /// <param name="kind">Distinguishes the bot's values, which grow at different speeds.</param>
    public long Of(Bot bot, long start, int kind)
    {
        double pace = SLOWEST + (FASTEST - SLOWEST) * ((bot.Id + kind) * 7 % PACES) / (PACES - 1);
        return (long)(start * (1 + pace * Math.Log(1 + Days)));
    }

    public long PowerOf(Bot bot) => Of(bot, bot.Power, kind: 0);
}
