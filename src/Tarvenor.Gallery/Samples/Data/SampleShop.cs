/*
 * Fills the shop from the same product list that the substituted payment service offers, and
 * writes the bazaar's discounts straight into their model.
 */
using Tarvenor.Model.IngameSales;
using Tarvenor.Model.Payments;

namespace Tarvenor.Gallery.Samples.Data;

/// <summary>The products of the shop, and the items on sale in the bazaar.</summary>
sealed class SampleShop : ISampleData
{
    public void BindDoubles(Binder binder) => binder.Substitute<ITvPaymentService, SamplePaymentService>();

    public void Fill(Binder binder, long now)
    {
        binder.Get<TvPaymentModel>().UpdateProductList(SamplePaymentService.Products("", now));
        // The four offers have 3, -1, 1 and 0 available, so each takes a different case, and
        // `viewOrder` follows their order here. The whole list ends 9,300 after `now`.
        binder.Get<IngameSalesModel>().Update(new Resp.ItemDiscountList
        {
            endsAt = now + 9_300,
            discounts =
            [
                new() { itemId = "ITEM_SPEEDUP_3600", discount = 50, badge = 3, cost = 15, available = 3, viewOrder = 0, savedCosts = 45 },
                new() { itemId = "ITEM_CHEST_BRONZE", discount = 20, cost = 24, available = -1, viewOrder = 1 },
                new() { itemId = "ITEM_BRICK_50000", discount = 40, badge = 2, cost = 90, available = 1, viewOrder = 2 },
                new() { itemId = "ITEM_SHIELD_24", discount = 30, cost = 175, available = 0, viewOrder = 3 },
            ],
        });
    }
}
