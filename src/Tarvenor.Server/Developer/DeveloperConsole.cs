using System.Globalization;
using Microsoft.AspNetCore.Http;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.Developer;

/// <summary>Runs developer commands from inside the process, also when the server is not in developer mode.
/// A call returns after the command and the jobs that it has made due. Throws if the command is refused or unknown.</summary>
public sealed class DeveloperConsole
{
    readonly WorldLoop _loop;
    readonly ServiceTable _services;

    internal DeveloperConsole(WorldLoop loop, ServiceTable services)
    {
        _loop = loop;
        _services = services;
    }

    /// <param name="command">A method of "game/api", such as "clock/advance".</param>
    public Task Run(long player, string command, params (string Key, object Value)[] fields) => Run(player, command, new Req.GenericMessage
    {
        fields =
        [
            .. fields.Select(field => new Req.GenericMessageField { key = field.Key, value = Convert.ToString(field.Value, CultureInfo.InvariantCulture)! }),
        ],
    });

    public async Task Run(long player, string command, WireMessage request)
    {
        var call = new ServiceCall(player, command, request.ToBytes(), new Dictionary<string, string>(), QueryCollection.Empty, default);
        await _loop.Run(push => _services.CallCommand(DeveloperCommandsAttribute.ADMIN_SERVICE, call, push)).ConfigureAwait(false);
        await _loop.Run(static _ => { }).ConfigureAwait(false);         // the loop runs due jobs before each step
    }
}
