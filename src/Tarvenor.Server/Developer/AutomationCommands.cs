/*
 * Lets test tools change a player who is named by nickname in the request instead of by a session.
 * Each command resolves the nickname through Find, then changes the world through RestartCommands
 * or one of the books. The shield and city commands also queue the player's new city message,
 * which WorldLoop sends only after the commit.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Developer;

/// <summary>Lets test tools set up the state of any player, by nickname. `AutomationLogin` protects these commands.</summary>
[DeveloperCommands(AutomationLogin.SERVICE)]
sealed class AutomationCommands(World world, RestartCommands restart, CityBook cities, MapBook map)
{
    const int NEIGHBOUR_RADIUS = 5;

    [Method("api/reset")]
    Answer Reset(Req.Player request, PushQueue push) => restart.Restart(Find(request.username), request, push);

    [Method("api/shield/deactivate")]
    Answer DropShield(Req.Player request, PushQueue push)
    {
        long player = Find(request.username);
        cities.Shield(player, 0);
        push.Save(player, cities.Message(player));
        return Answer.Ack;
    }

    /// <summary>Moves one player's city to a free tile near another's.</summary>
    [Method("api/city/move")]
    Answer MoveCity(Req.GenericMessage request, PushQueue push)
    {
        long player = Find(request.Text("movingPlayer"));
        var target = cities.Get(Find(request.Text("targetPlayer"))).Tile;
        // Chosen before the city is touched, so a neighbourhood without a free tile refuses the
        // command and changes nothing.
        var tile = map.RandomFreeTile(target.Around(NEIGHBOUR_RADIUS)) ?? throw Refusal.WrongPlace();
        map.MoveCity(player, tile);
        push.Save(player, cities.Message(player));
        return tile.ToMessage();
    }

    /// <summary>
    /// Scans all players and compares names exactly, so "Anna" does not find "anna".
    /// </summary>
    long Find(string name) => world.Table<PlayerRow>().All.FirstOrDefault(player => player.Name == name)?.Owner ?? throw Refusal.UnknownId();
}
