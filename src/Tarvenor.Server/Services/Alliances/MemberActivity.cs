using Tarvenor.Server.Core.Doors;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;

namespace Tarvenor.Server.Services.Alliances;

/// <summary>Determines when members were last online.</summary>
sealed class MemberActivity(World world, AllianceBook alliances, Sessions sessions)
{
    /// <summary>In seconds: bots appear to be online every two hours, shifted by their id.</summary>
    const int BOT_ROUND = 7200, BOT_SHIFT = 977;

    /// <summary>True for a player who was online within the last day. Bots are inactive for all others.</summary>
    public bool IsPlaying(long person) => !alliances.IsBot(person) && LastOf(person) >= world.Now - DAY;

    public long LastOf(long person)
    {
        if (alliances.IsBot(person)) return world.Now - (world.Now + person * BOT_SHIFT) % BOT_ROUND;
        return sessions.ConnectionOf(person) != null ? world.Now : world.Table<PlayerRow>().Get(person)!.LastActiveAt;
    }
}
