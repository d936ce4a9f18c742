using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Cities;

namespace Tarvenor.Server.Developer;

/// Lets test tools put any player, named by nickname, into a known state. `AutomationLogin` guards it.
[DeveloperCommands(AutomationLogin.SERVICE)]
sealed class AutomationCommands(World world, RestartCommands restart, CityBook cities)
{
    [Method("api/reset")]
    Answer Reset(Req.Player request) => restart.Restart(Find(request.username));

    [Method("api/shield/deactivate")]
    Answer DropShield(Req.Player request, PushQueue push)
    {
        long player = Find(request.username);
        cities.Shield(player, 0);
        push.Save(player, cities.Message(player));
        return Answer.Ack;
    }

    long Find(string name) => world.Table<PlayerRow>().All.FirstOrDefault(player => player.Name == name)?.Owner ?? throw Refusal.UnknownId();
}
