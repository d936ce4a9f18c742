/*
 * Starts the personal offer at once through OfferBook, leaving the weekly plan as it is. Any id
 * but that of the personal offer is refused.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Payments;

/// <summary>A developer command for the player's personal offer.</summary>
[DeveloperCommands]
sealed class OfferCommands(OfferBook offers)
{
    [Method("offers/cheats/trigger_targeted")]
    Answer Trigger(long player, Req.PaymentOffer request, PushQueue push)
    {
        if (request.offerId != ProductTable.Personal.Id) throw Refusal.UnknownId();
        offers.Start(player, push);
        return Answer.Ack;
    }
}
