using Tarvenor.Frame;

namespace Tarvenor.Model.Payments;

/// <summary>The shop's catalogue: one list of products for each shop tag. The general catalogue has the empty tag.</summary>
public sealed class TvPaymentModel : TvModel
{
    public const string SHOP_TAG_DEFAULT = "";
    public const string SHOP_TAG_COMMON_CRAFTING_MATERIALS = "CM_COMMON";
    public const string SHOP_TAG_EPIC_CRAFTING_MATERIALS = "CM_EPIC";
    public const string SHOP_TAG_LEGENDARY_CRAFTING_MATERIALS = "CM_LEGENDARY";

    readonly Dictionary<string, ShopData> m_shopData = [];
    (string Market, string World, int Player)? m_initializedFor;

    [Inject] public PaymentModelUpdatedSignal PaymentModelUpdatedSignal { get; set; }

    public TvPaymentModelState PaymentModelState { get; private set; }

    public static bool IsCraftingMaterialShopTag(string? tag) =>
        tag is SHOP_TAG_COMMON_CRAFTING_MATERIALS or SHOP_TAG_EPIC_CRAFTING_MATERIALS or SHOP_TAG_LEGENDARY_CRAFTING_MATERIALS;

    /// <summary>Another player or world has another catalogue. Until it comes, the old one stays.</summary>
    public void Initialize(string marketId, string worldId, int playerId)
    {
        if (m_initializedFor == (marketId, worldId, playerId)) return;
        m_initializedFor = (marketId, worldId, playerId);
        PaymentModelState = TvPaymentModelState.WaitingForProductList;
    }

    /// <summary>Screens see the new products after the next `ConvertProducts`.</summary>
    public void UpdateProductList(Resp.PaymentProductList list)
    {
        if (!m_shopData.TryGetValue(list.tag, out var shop)) m_shopData[list.tag] = shop = new();
        shop.m_backendProductList = list.product;
        PaymentModelState = TvPaymentModelState.Initialized;
        PaymentModelUpdatedSignal.Dispatch(list.tag);
    }

    public void ConvertProducts()
    {
        foreach (var shop in m_shopData.Values) shop.ConvertProducts();
    }

    /// <summary>Null before the tag's first list.</summary>
    public IReadOnlyList<Resp.PaymentProduct>? GetProductList(string tag) => m_shopData.GetValueOrDefault(tag)?.m_backendProductList;

    /// <summary>Callers may reorder the list of a known tag, but not add or remove products.</summary>
    public List<TvProduct> GetAnkhProducts(string? tag) => ShopOf(tag)?.m_ankhProducts ?? [];
    public List<TvProduct> GetOfferProducts(string? tag) => ShopOf(tag)?.m_offerProducts ?? [];

    ShopData? ShopOf(string? tag) => tag == null ? null : m_shopData.GetValueOrDefault(tag);
}
