/*
 * Shows the payment shop with its usual products, with none, and with crafting materials, and also
 * the in-game sales. The variants change the payment data before the window opens.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Model.Payments;
using Tarvenor.Model.TestGroups;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Payments;
using Tarvenor.Ui.Screens.Sales;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.Payment")]
class PaymentSample : WindowSample<PaymentScene>;

/// <summary>Nothing to offer.</summary>
[SceneBuilder("Dialog.Payment.Empty")]
sealed class EmptyPaymentSample : PaymentSample
{
    /// <summary>
    /// An empty response overwrites the product list that the plain sample shows.
    /// </summary>
    protected override void Choose() => Get<TvPaymentModel>().UpdateProductList(new());
}

/// <summary>The shop for crafting materials, for players who see its tabs.</summary>
[SceneBuilder("Dialog.Payment.Materials")]
sealed class MaterialPaymentSample : PaymentSample
{
    protected override void Choose()
    {
        // The selection and the request must carry the same tag, or the shop would look for
        // products other than those requested.
        UiView.SelectionModel.UsedShopTag = TvPaymentModel.SHOP_TAG_EPIC_CRAFTING_MATERIALS;
        Get<ITvPaymentService>().RequestProductList(TvPaymentModel.SHOP_TAG_EPIC_CRAFTING_MATERIALS);
        var groups = new Resp.CohortiaTestGroups();
        // Puts the player into the test group that has access to the crafting banner.
        groups.testGroups.Add(new() { test = CohortiaActiveTests.CraftingBanner.TEST_NAME,
            group = CohortiaActiveTests.CraftingBanner.ACCESS_CRAFTING_BANNER_GROUP });
        Get<CohortiaModel>().Update(groups);
    }
}

[Preview("Dialog.IngameSales")]
sealed class IngameSalesSample : WindowSample<IngameSalesScene>;
