using Tarvenor.Rules;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.Resources;

/// <summary>Sells individual resources.</summary>
[GameService("resource-purchase")]
sealed class ResourcePurchaseService(ResourceBook resources, StaticDataBook definitions)
{
    /// <summary>Refused if the price differs from the displayed one.</summary>
    [Method("buy")]
    Answer Buy(long player, Req.BuyResourceRequest request)
    {
        if (request.amount < 1) throw Refusal.LimitReached();
        if (Price(request) != request.expectedCostAmount) throw Refusal.PriceChanged();
        resources.Pay(player, StaticData.Price.In(ResourceName_ANKHS, request.expectedCostAmount));
        resources.Add(player, request.resourceName, request.amount);
        return Answer.Ack;
    }

    /// <summary>Uses the price per unit if there is one, and otherwise that of packs.</summary>
    long Price(Req.BuyResourceRequest request)
    {
        var piece = definitions.Data.resourceDefinitions.FirstOrDefault(d => d.resourceName == request.resourceName)?.purchaseCost;
        if (piece != null) return (long)piece.amount * request.amount;
        var packs = definitions.PacksOf(request.resourceName);
        return packs.Count > 0 ? AnkhPrice.OfMissing(request.amount, packs) : throw Refusal.NotAllowed();
    }
}
