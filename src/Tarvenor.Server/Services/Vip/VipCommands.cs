/*
 * Lets developers add VIP points and set the end of the VIP time by passing numbers from a generic
 * request to VipBook, which stores them and pushes the player's new info.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Developer;
using Tarvenor.Server.Services.Accounts;

namespace Tarvenor.Server.Services.Vip;

/// <summary>Developer commands for VIP points and time.</summary>
[DeveloperCommands]
sealed class VipCommands(VipBook vip, PlayerBook players)
{
    [Method("vip/points")]
    Answer AddPoints(long player, Req.GenericMessage request, PushQueue push)
    {
        // The limit is the room left below int.MaxValue, so that the sum in VipBook.AddPoints does
        // not overflow: with 100 points stored, it is 2,147,483,547.
        vip.AddPoints(player, (int)request.Number("points", most: int.MaxValue - players.Get(player).VipPoints), push);
        return Answer.Ack;
    }

    [Method("vip/active_until")]
    Answer SetActiveUntil(long player, Req.GenericMessage request, PushQueue push)
    {
        // The number is a point in time, not a duration. If it is not after the current time,
        // VipBook plans no end job and Grants returns no bonuses.
        vip.SetActiveUntil(player, request.Number("activeUntil", most: uint.MaxValue), push);
        return Answer.Ack;
    }
}
