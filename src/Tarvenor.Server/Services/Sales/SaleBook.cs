using Tarvenor.Rules;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Stats;
using Tarvenor.Server.Services.Vip;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Sales;

/// <summary>The reduced items in the bazaar. They are different for each player and change every few hours.</summary>
sealed class SaleBook(World world, StatBook stats, VipBook vip, StaticDataBook definitions)
{
    const string JOB = "sale";
    const int SECONDS = 6 * HOUR, OFFERS = 6, STOCK = 3, UNLIMITED = -1;

    static readonly int[] s_percents = [10, 20, 25, 30, 40, 50];

    readonly record struct Offer(Resp.ItemData Item, int Percent, bool IsLimited, int Order)
    {
        /// <summary>The reduced price, which is always below the full one.</summary>
        public int Price => (int)Math.Max(1, GameRound.Down(Item.cost!.amount * (100 - Percent) / 100.0));
    }

    public Resp.ItemDiscountList List(long player)
    {
        long end = EndsAt();
        // Players who have seen a sale are notified when the next one begins.
        world.Unplan(JOB, player, "");
        world.Plan(end, JOB, player, "");
        return new() { endsAt = end, discounts = [.. Offers(player).Select(o => Message(player, o))] };
    }

    /// <summary>Returns the reduced price. Refuses if the sale has ended or the item is sold out.</summary>
    public long Sell(long player, string item, int amount, PushQueue push)
    {
        var offer = Offers(player).Cast<Offer?>().FirstOrDefault(o => o!.Value.Item.itemId == item) ?? throw Refusal.PriceChanged();
        if (offer.IsLimited && amount > STOCK - Bought(player, item)) throw Refusal.LimitReached();
        world.Table<SaleRow>().Add(player, item, new() { EndsAt = EndsAt(), Bought = Bought(player, item) + amount });
        push.Save(player, Message(player, offer));
        stats.Add(player, StatNames.PURCHASED_IN_BAZAAR, amount);
        return (long)offer.Price * amount;
    }

    [Job(JOB)]
    void Renew(JobRow job, PushQueue push)
    {
        foreach (var old in world.Table<SaleRow>().Of(job.Player).ToArray()) world.Table<SaleRow>().Remove(old);
        push.Save(job.Player, new Resp.ItemDiscountListRefresh());
    }

    /// <summary>Returns the same offers for each request during one sale, except VIP points once the player has reached the highest level.</summary>
    IEnumerable<Offer> Offers(long player)
    {
        var dice = new Random(HashCode(world.Meta.Seed, player, EndsAt()));
        var items = definitions.Data.itemData.Where(i => i.buyable && i.cost!.amount >= 10).ToArray();
        dice.Shuffle(items);
        var offers = items.Take(OFFERS).Select((item, i) => new Offer(item, s_percents[dice.Next(s_percents.Length)], i % 2 == 0, i));
        return vip.IsAtHighestLevel(player) ? offers.Where(offer => offer.Item.effectMetadata!.effectType != Shr.EffectType.EffectType_ADD_VIP_POINTS) : offers;
    }

    Resp.ItemDiscount Message(long player, Offer offer)
    {
        int bought = Bought(player, offer.Item.itemId);
        return new()
        {
            itemId = offer.Item.itemId,
            discount = offer.Percent,
            badge = BadgeOf(offer, STOCK - bought),
            viewOrder = offer.Order,
            cost = offer.Price,
            available = offer.IsLimited ? STOCK - bought : UNLIMITED,
            savedCosts = (offer.Item.cost!.amount - offer.Price) * bought,
        };
    }

    /// <summary>Returns 2 for "hot", 3 for the best price and 4 for the last item.</summary>
    static int BadgeOf(Offer offer, int left) =>
        offer.IsLimited && left == 1 ? 4
        : offer.Percent == s_percents[^1] ? 3
        : offer.Percent == s_percents[^2] ? 2
        : 0;

    int Bought(long player, string item) => world.Table<SaleRow>().Get(player, item) is { } row && row.EndsAt == EndsAt() ? row.Bought : 0;

    long EndsAt() => (world.Now / SECONDS + 1) * SECONDS;

    /// <summary>A hash that is the same in each process, unlike `object.GetHashCode`.</summary>
    static int HashCode(params ReadOnlySpan<long> parts)
    {
        long hash = 17;
        foreach (long part in parts) hash = unchecked(hash * 1_000_003 + part);
        return (int)(hash ^ hash >> 32);
    }
}
