using Tarvenor.Server.Core.Doors;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Alliances;

namespace Tarvenor.Server.Developer;

/// <summary>Resets a player's game. The account, its linked sign-ins and the nickname are kept.</summary>
[DeveloperCommands("restart")]
sealed class RestartCommands(World world, PlayerBook players, NewPlayer newPlayer, Membership membership, Sessions sessions)
{
    [Method("")]
    public Answer Restart(long player, Req.Player request, PushQueue push)
    {
        membership.Abandon(player, push);
        string name = players.Get(player).Name;
        var links = world.Table<LinkRow>().Of(player).ToArray();
        world.RemoveAllOf(player);
        foreach (var link in links) world.Table<LinkRow>().Add(player, link.Key, link);
        var account = world.Table<AccountRow>().Edit(0, player)!;
        account.Begun.Clear();
        newPlayer.Make(account);
        var row = players.Edit(player);
        (row.Name, row.TutorialStatus) = (name, request.tutorialStatus);
        sessions.Close(player);         // the client logs in again and loads the new state
        return Answer.Ack;
    }
}
