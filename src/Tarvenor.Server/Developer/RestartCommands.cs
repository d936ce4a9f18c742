using Tarvenor.Server.Core.Doors;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Alliances;

namespace Tarvenor.Server.Developer;

/// Starts a player's game over. The account and the nickname stay.
[DeveloperCommands("restart")]
sealed class RestartCommands(World world, PlayerBook players, NewPlayer newPlayer, Membership membership, Sessions sessions)
{
    // STAND-IN(tutorial): the tutorial status of the request is ignored, because every player's tutorial is disabled.
    [Method("")]
    public Answer Restart(long player, PushQueue push)
    {
        membership.Abandon(player, push);
        string name = players.Get(player).Name;
        world.RemoveAllOf(player);
        var account = world.Table<AccountRow>().Edit(0, player)!;
        account.Begun.Clear();
        newPlayer.Make(account);
        players.Edit(player).Name = name;
        sessions.Close(player);         // the client logs in again and loads the new state
        return Answer.Ack;
    }
}
