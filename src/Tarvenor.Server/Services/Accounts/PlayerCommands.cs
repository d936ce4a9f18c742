/*
 * Lets a developer overwrite the player's creation time, last active time and statistics. Each
 * command reads its value from the generic request, writes it through PlayerBook or StatBook and
 * answers with a plain acknowledgement.
 */
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Developer;
using Tarvenor.Server.Services.Stats;

namespace Tarvenor.Server.Services.Accounts;

/// <summary>Developer commands for the player's own record.</summary>
[DeveloperCommands]
sealed class PlayerCommands(World world, PlayerBook players, StatBook stats)
{
    [Method("player/set_creation_date")]
    Answer SetCreationDate(long player, Req.GenericMessage request)
    {
        players.Edit(player).CreatedAt = request.Number("timestamp", most: world.Now);
        return Answer.Ack;
    }

    /// <summary>Sets the time that member lists show while the player is offline.</summary>
    [Method("player/set_last_active")]
    Answer SetLastActive(long player, Req.GenericMessage request)
    {
        players.Edit(player).LastActiveAt = request.Number("timestamp", most: world.Now);
        return Answer.Ack;
    }

    [Method("player/setStat")]
    Answer SetStat(long player, Req.GenericMessage request)
    {
        string stat = request.Text("statType");
        if (stat.Length == 0) throw Refusal.BadText();
        // Today's progress in a daily task is the statistic minus its morning value, so setting a
        // statistic that is also a task moves that progress too.
        stats.Set(player, stat, request.Number("statValue", most: long.MaxValue));
        return Answer.Ack;
    }
}
