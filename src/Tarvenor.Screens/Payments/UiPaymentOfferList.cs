using Tarvenor.Model.Payments;
using Tarvenor.Ui.Data.Flags;

namespace Tarvenor.Ui.Screens.Payments;

/// <summary>The offers of a shop. In special shops only the first offer has a picture, or none if there is a banner above the list.</summary>
public sealed class UiPaymentOfferList : UiPaymentProductList
{
    [Inject] public ICohortiaDataProvider CohortiaDataProvider { get; set; }

    public static DisplayMode ModeOf(int index, int count, string shopTag, bool hasBanner) =>
        shopTag == TvPaymentModel.SHOP_TAG_DEFAULT ? DisplayMode.Default
        : hasBanner || index > 0 ? DisplayMode.NoImage
        : count == 1 ? DisplayMode.Default
        : DisplayMode.WithSeparator;

    /// <summary>An offer that the player has opened stays open.</summary>
    public override void UpdateProducts(List<TvProduct> products)
    {
        var open = m_activeEntryObjects.OfType<UiPaymentOfferEntrySlot>().FirstOrDefault(slot => slot.Entry is { IsDetailView: true });
        string? openOffer = open?.Entry!.Product?.m_backendId;
        base.UpdateProducts(products);
        string tag = SelectionModel.UsedShopTag;
        bool hasBanner = UiPaymentCraftingMaterialTabsList.IsOffered(CohortiaDataProvider);
        for (int i = 0; i < GetEntryCount(); i++)
        {
            var slot = (UiPaymentOfferEntrySlot)GetEntry(i)!;
            if (slot != open || products[i].m_backendId != openOffer) slot.SetDisplayMode(ModeOf(i, GetEntryCount(), tag, hasBanner));
        }
    }
}
