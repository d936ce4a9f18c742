/*
 * Answers requests for the product list with a shop built anew each time, so offer times are
 * relative to the moment of the request. The list goes out twice, first through
 * PaymentServiceChangedSignal and then as the answer. Products needs no service instance, so the
 * same list can be had by passing a tag and a time.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.Services;
using Tarvenor.Model.Payments;
using static Tarvenor.Proto.Response.PaymentProductSource;

namespace Tarvenor.Gallery.Samples.Data;

/// <summary>A shop with some offers and packs of ankhs.</summary>
sealed class SamplePaymentService : FakeService, ITvPaymentService
{
    [Inject] public PaymentServiceChangedSignal PaymentServiceChangedSignal { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }

    public override string ServiceName => "payment";
    public override IReadOnlyList<Type>? AssociatedResponses => [typeof(Resp.PaymentProductList)];

    public Promise<Resp.PaymentProductList> RequestProductList() => RequestProductList(TvPaymentModel.SHOP_TAG_DEFAULT);

    public Promise<Resp.PaymentProductList> RequestProductList(string offersTag)
    {
        var products = Products(offersTag, ServerTimeModel.CurrentTime);
        PaymentServiceChangedSignal.Dispatch(products);
        return Answer(products);
    }

    /// <summary>
    /// Answers without recording anything, so the offers stay as they were.
    /// </summary>
    public Promise MarkTargetedOffersAsViewed(List<long> offerIds) => AnswerEmpty();

    /// <summary>
    /// The packs are numbered ANKHS_1 to ANKHS_6. Their price is a whole-number division plus one,
    /// which keeps the smallest from being free: 100 ankhs cost 1, 600 cost 6 and 16,000 cost 134.
    /// </summary>
    public static Resp.PaymentProductList Products(string tag, long now) => new()
    {
        tag = tag,
        product =
        [
            .. new[] { 100, 600, 1_300, 2_800, 7_500, 16_000 }.Select((ankhs, i) => new Resp.PaymentProduct
            {
                source = PaymentProductSource_PAYMENT,
                additionalInfo = new() { id = $"ANKHS_{i + 1}", amount = ankhs, price = ankhs / 120 + 1 },
            }),
            Offer("BUILDER", "builder", now + 31_000, 3, "-30",
                "ITEM_BUILDER_168", "ITEM_SPEEDUP_3600", "ITEM_BRICK_50000", "ITEM_BOOST_CONSTRUCTION_SPEED_24"),
            Offer("WARLORD", "warlord", 0, 0, "", "ITEM_SHIELD_24", "ITEM_EXTRA_MARCH_168"),
        ],
    };

    /// <summary>
    /// An end of 0 means an offer without a time limit, so its start is 0 too. Otherwise it starts
    /// a day before its end: the builder offer ends in 31,000 seconds and so began 55,400 seconds
    /// ago. Only an offer with a ribbon shows an original price.
    /// </summary>
    static Resp.PaymentProduct Offer(string id, string theme, long endsAt, int quantity, string ribbon, params string[] items) => new()
    {
        source = PaymentProductSource_GAME_DEFINED_OFFERS,
        startsAt = endsAt == 0 ? 0 : endsAt - 86_400,
        endsAt = endsAt,
        quantityPerPlayer = quantity,
        additionalInfo = new()
        {
            id = id,
            amount = 1_300,
            price = 10,
            rewards = [new() { category = "RESOURCE", type = "ANKHS", amount = 1_300 },
                .. items.Select(item => new Resp.Reward { category = "ITEM", type = item, amount = 2 })],
        },
        presentationData = new() { theme = theme, ribbon = ribbon, originalPrice = ribbon == "" ? 0 : 14, bonusPremium = 950 },
    };
}
