namespace Tarvenor.Model.Payments;

/// <summary>What the shop sells under one tag: as the server sent it, and converted for the screens.</summary>
sealed class ShopData
{
    public List<Resp.PaymentProduct> m_backendProductList = [];
    public readonly List<TvProduct> m_ankhProducts = [], m_offerProducts = [];

    public void FreeTvProducts()
    {
        m_ankhProducts.Clear();
        m_offerProducts.Clear();
    }

    public void ConvertProducts()
    {
        FreeTvProducts();
        // A stable order: products that are equal in it stay as the server sent them.
        foreach (var product in m_backendProductList.Select(ProductConverter.ConvertToTvProduct).Order())
            (product.m_isOffer ? m_offerProducts : m_ankhProducts).Add(product);
    }
}
