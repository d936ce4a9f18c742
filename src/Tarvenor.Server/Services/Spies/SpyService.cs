/*
 * Turns a player's spy request into a march. The march kind that handles the target checks and
 * prices the order in Aim, before SendAlone is called, so a refused order never sets out. The
 * speed comes from the static data, not from the request.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Spies;

/// <summary>Sends out spies.</summary>
[GameService("march")]
sealed class SpyService(MarchProgress progress, MarchOrders orders, MarchMessages messages, StaticDataBook definitions)
{
    [Method("spy")]
    Answer Spy(long player, Req.March request, PushQueue push)
    {
        var mission = progress.KindOf(Shr.MarchType.MarchType_ESPIONAGE, request.targetType) ?? throw Refusal.NotAllowed();
        return messages.Extended(orders.SendAlone(
            player, Shr.MarchType.MarchType_ESPIONAGE, request, mission.Aim(player, request), (float)definitions.Data.spyMarchSpeed, push));
    }
}
