using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.Services.Payments;

/// <summary>Returns the products of the shop. There is no method to buy them, because this server accepts no payments.</summary>
[GameService("payment")]
sealed class PaymentService(World world, ProductBook products, OfferBook offers)
{
    const string JOB = "offers changed";

    [Method("product_list")]
    Answer Products(long player)
    {
        var limited = ProductTable.Offers.Select(products.Offer).ToArray();
        // Players who have seen an offer are notified of its end.
        world.Unplan(JOB, player, "");
        world.Plan(limited.Where(offer => offer.endsAt > 0).Min(offer => offer.endsAt), JOB, player, "");
        return new Resp.PaymentProductList { product = [.. products.AnkhPacks(), .. offers.Offers(player).Select(offer => offer.product!), .. limited] };
    }

    /// <summary>The response repeats the tag. Without it, clients would replace the general catalogue.</summary>
    [Method("product_list_tagged")]
    Answer Products(Req.PaymentOfferTag request) => new Resp.PaymentProductList
    {
        tag = request.tag,
        product = [.. products.AnkhPacks(), .. ProductTable.OffersOf(request.tag).Select(products.Offer)],
    };

    [Method("viewed_offer")]
    Answer MarkViewed(long player, Req.PersonalOfferList request)
    {
        offers.MarkViewed(player, request.offerIds.Select(offer => offer.id));
        return Answer.Ack;
    }

    [Job(JOB)]
    void TellChange(JobRow job, PushQueue push) => push.Save(job.Player, new Resp.OffersChangedNotification());
}
