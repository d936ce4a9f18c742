/*
 * Answers both questions about worlds from what is at hand: the registered list pairs this world's
 * details with the player's own info, and the available list carries only a flag that it is empty.
 */
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Loading;

namespace Tarvenor.Server.Services.Outside;

/// <summary>Returns the list of worlds, which contains only this one.</summary>
[GameService("world_selection")]
sealed class WorldSelectionService(PlayerBook players)
{
    [Method("registered_worlds")]
    Answer Registered(long player) => new Resp.RegisteredWorldList { worlds = [new() { serverInfo = LoadService.ThisWorld(), player = players.Info(player) }] };

    [Method("available_worlds")]
    Answer Available() => new Resp.AvailableWorldList { isEmpty = true };
}
