/*
 * Makes the player's next ship arrive at once by setting its arrival to the current time and
 * pushing the changed visit. VisitorService.Claim refuses only arrivals after the current time, so
 * the chest can be claimed immediately.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.Services.Visitors;

/// <summary>Developer commands for the visitor's ship.</summary>
[DeveloperCommands]
sealed class VisitorCommands(World world)
{
    [Method("visitor/arrive")]
    Answer Arrive(long player, PushQueue push)
    {
        var ship = world.Table<VisitorRow>().Edit(player)!;
        ship.ArrivesAt = world.Now;
        push.Save(player, VisitorService.Message(ship));
        return Answer.Ack;
    }
}
