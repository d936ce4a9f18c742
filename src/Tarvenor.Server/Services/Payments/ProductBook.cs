/*
 * Builds the shop's messages from the entries of ProductTable. Ankh packs are numbered by their
 * position in the table, so reordering them changes their codes. Bundles get their times either
 * from the caller, as personal offers do, or from the world's clock.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Response.PaymentProductSource;

namespace Tarvenor.Server.Services.Payments;

/// <summary>Converts the products of the shop to messages.</summary>
sealed class ProductBook(World world, StaticDataBook definitions)
{
    public IEnumerable<Resp.PaymentProduct> AnkhPacks() => ProductTable.AnkhPacks.Select((pack, i) => new Resp.PaymentProduct
    {
        code = $"ankhs_{i + 1}",
        source = PaymentProductSource_PAYMENT,
        additionalInfo = new() { id = $"ANKHS_{i + 1}", amount = pack.Ankhs, price = pack.Price },
    });

    /// <summary>A limited offer starts again as soon as it has ended, with the same duration.</summary>
    public Resp.PaymentProduct Offer(ProductBundle bundle)
    {
        // Rounds the time down to a multiple of the length, so the period is the same for all
        // players. On day 17, a 7-day offer runs from day 14 to day 21. Permanent offers get 0 for
        // both times, which also avoids dividing by zero.
        long length = bundle.Days * DAY, start = length == 0 ? 0 : world.Now / length * length;
        return Offer(bundle, start, length == 0 ? 0 : start + length);
    }

    /// <summary>
    /// The original price is worked back from the discount: 10 at 30 percent off gives 14.29, shown
    /// as 14. PercentOff must stay below 100. Extras without a known cost add nothing to the bonus.
    /// </summary>
    public Resp.PaymentProduct Offer(ProductBundle bundle, long startsAt, long endsAt) => new()
    {
        code = $"offer_{bundle.Id.ToLowerInvariant()}",
        source = PaymentProductSource_GAME_DEFINED_OFFERS,
        startsAt = startsAt,
        endsAt = endsAt,
        quantityPerPlayer = bundle.Quantity,
        additionalInfo = new()
        {
            id = bundle.Id,
            amount = bundle.Ankhs,
            price = bundle.Price,
            rewards = [Gift.Of(Shr.ResourceName.ResourceName_ANKHS, bundle.Ankhs).ToReward(), .. bundle.Extras.Select(extra => extra.ToReward())],
        },
        presentationData = new()
        {
            theme = bundle.Theme,
            ribbon = bundle.PercentOff == 0 ? "" : $"{-bundle.PercentOff}",
            originalPrice = bundle.PercentOff == 0 ? 0 : (float)Math.Round(bundle.Price * 100.0 / (100 - bundle.PercentOff)),
            bonusPremium = bundle.Extras.Sum(extra => (definitions.Item(extra.Type)?.cost?.amount ?? 0) * extra.Amount),
        },
    };
}
