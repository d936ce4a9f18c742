using Tarvenor.Server.Core.Doors;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;

namespace Tarvenor.Server.Services.Alliances;

/// When members were last in the game.
sealed class MemberActivity(World world, AllianceBook alliances, Sessions sessions)
{
    /// Bots look in every two hours, each at a time of its own.
    const int BOT_ROUND = 7200, BOT_SHIFT = 977;

    /// True for a player who has come within a day. Bots do nothing for those who stay away.
    public bool IsPlaying(long person) => !alliances.IsBot(person) && LastOf(person) >= world.Now - DAY;

    public long LastOf(long person)
    {
        if (alliances.IsBot(person)) return world.Now - (world.Now + person * BOT_SHIFT) % BOT_ROUND;
        return sessions.ConnectionOf(person) != null ? world.Now : world.Table<PlayerRow>().Get(person)!.LastActiveAt;
    }
}
