using Tarvenor.Model.Payments;
using Tarvenor.Ui.Data.Flags;

namespace Tarvenor.Ui.Screens.Payments;

/// The offers of a shop. In special shops only the first offer has a picture, or none if there is a banner above the list.
public sealed class UiPaymentOfferList : UiPaymentProductList
{
    [Inject] public ICohortiaDataProvider CohortiaDataProvider { get; set; }

    public static DisplayMode ModeOf(int index, int count, string shopTag, bool hasBanner) =>
        shopTag == TvPaymentModel.SHOP_TAG_DEFAULT ? DisplayMode.Default
        : hasBanner || index > 0 ? DisplayMode.NoImage
        : count == 1 ? DisplayMode.Default
        : DisplayMode.WithSeparator;

    public override void UpdateProducts(List<TvProduct> products)
    {
        base.UpdateProducts(products);
        string tag = SelectionModel.UsedShopTag;
        bool hasBanner = UiPaymentCraftingMaterialTabsList.IsOffered(CohortiaDataProvider);
        for (int i = 0; i < GetEntryCount(); i++) ((UiPaymentOfferEntrySlot)GetEntry(i)!).SetDisplayMode(ModeOf(i, GetEntryCount(), tag, hasBanner));
    }
}
