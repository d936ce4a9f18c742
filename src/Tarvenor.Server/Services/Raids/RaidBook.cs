using Tarvenor.Server.Core;
using Tarvenor.Server.Core.Doors;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Cities;

namespace Tarvenor.Server.Services.Raids;

/// <summary>Decides when bots attack a player: only while the player is online, above a certain palace level, never during a
/// shield, and with long pauses.</summary>
sealed class RaidBook(World world, Sessions sessions, RaidParty party, ServerOptions options) : IFollowUp
{
    const string JOB = "raid";
    const int LOWEST_PALACE = 6, MINUTE = 60;
    const long PAUSE = 8 * HOUR;

    public int Rank => 20;

    /// <summary>Runs after each change of the player's state, so that no jobs are needed for players who are offline.</summary>
    public void Follow(long player, PushQueue push)
    {
        var table = world.Table<RaidRow>();
        var row = table.Get(player);
        if (row is { IsPlanned: true } || row?.EarliestAt > world.Now || !IsTarget(player)) return;
        (row == null ? table.Add(player, "", new()) : table.Edit(row)).IsPlanned = true;
        world.Plan(world.Now + world.Dice().Next(10 * MINUTE, 60 * MINUTE), JOB, player, "");
    }

    [Job(JOB)]
    void Raid(JobRow job, PushQueue push)
    {
        if (world.Table<RaidRow>().Edit(job.Player) is not { } row) return;
        row.IsPlanned = false;
        if (!IsTarget(job.Player)) return;
        row.EarliestAt = world.Now + PAUSE;
        party.SetOut(job.Player, Shr.MarchType.MarchType_PLUNDER);
    }

    bool IsTarget(long player) =>
        options.HostileBots && sessions.ConnectionOf(player) != null && world.Table<PlayerRow>().Get(player)?.PalaceLevel >= LOWEST_PALACE
        && world.Table<CityRow>().Get(player) is { IsPlaced: true } city && city.ShieldUntil <= world.Now;
}
