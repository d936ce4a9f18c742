/*
 * Sets resources to exact amounts by adding the difference from the current stock.
 */
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Resources;

/// <summary>Developer commands for resources.</summary>
[DeveloperCommands]
sealed class ResourceCommands(ResourceBook resources)
{
    /// <summary>Acts on the requesting player, whichever player the message names.</summary>
    [Method("resource/set")]
    Answer Set(long player, Shr.ResourceItemList request)
    {
        foreach (var item in request.items)
        {
            // Checked against the names first, because Enum.Parse would also accept numbers as
            // text.
            if (!Enum.GetNames<Shr.ResourceName>().Contains(item.resourceName)) throw Refusal.UnknownId();
            if (item.amount is < 0 or > int.MaxValue) throw Refusal.LimitReached();
            var resource = Enum.Parse<Shr.ResourceName>(item.resourceName);
            if (resource == default) throw Refusal.UnknownId();
            // With 120 in stock, a request for 300 adds 180, and one for 50 subtracts 70.
            resources.Add(player, resource, item.amount - resources.Amount(player, resource));
        }
        return Answer.Ack;
    }
}
