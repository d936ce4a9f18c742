using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Developer;
using Tarvenor.Server.Services.Alliances;

namespace Tarvenor.Server.Services.Gifts;

/// <summary>Developer commands for gifts in an alliance.</summary>
[DeveloperCommands]
sealed class GiftCommands(GiftBook gifts, AllianceGate gate)
{
    /// <summary>Adds a small gift, whatever the name of its type.</summary>
    [Method("alliance/addgift")]
    Answer Add(long player, Req.GenericMessage request, PushQueue push)
    {
        gate.Own(player);
        gifts.Add(player, request.Text("giftName"), size: 0, request.Number("expiresInSeconds", least: 1, most: DAY), push);
        return Answer.Ack;
    }
}
