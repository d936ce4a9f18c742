/*
 * Builds a new TvProduct from one product of the server, joining its own sales data with its
 * additional info and its presentation data. Either of these two may be missing and is then
 * replaced by an empty object. ShopData runs its whole list through here, and then files the
 * results by the offer flag. The lists of rewards and gifts are handed over, not copied, so they
 * stay shared with the server's message.
 */
using Tarvenor.Core;
using Tarvenor.Frame.Locales;
using static Tarvenor.Proto.Response.PaymentProductSource;

namespace Tarvenor.Model.Payments;

/// <summary>Converts the server's products into those that the screens show.</summary>
static class ProductConverter
{
    /// <summary>
    /// A product counts as an offer unless its source is INVALID or PAYMENT.
    /// </summary>
    public static TvProduct ConvertToTvProduct(Resp.PaymentProduct product)
    {
        var info = product.additionalInfo ?? new();
        return new()
        {
            m_storeId = product.code,
            m_backendId = info.id,
            m_ankhs = info.amount,
            m_localizedPrice = PriceOf(info.price),
            m_isOffer = product.source is not (PaymentProductSource_INVALID or PaymentProductSource_PAYMENT),
            m_startsAt = product.startsAt,
            m_endsAt = product.endsAt,
            m_quantityPerPlayer = product.quantityPerPlayer,
            m_bought = product.bought,
            m_rewards = info.rewards,
            m_gifts = info.generatesGifts,
            m_presentationData = ConvertToTvProductPresentationData(product.presentationData),
        };
    }

    /// <summary>
    /// The bonus is clamped before the cast to int: 3,000,000,000 becomes 2,147,483,647, and -5
    /// becomes 0.
    /// </summary>
    static TvProduct.PresentationData ConvertToTvProductPresentationData(Shr.PaymentProductPresentationData? data) => data == null ? new() : new()
    {
        m_percentOff = data.ribbon,
        m_worthDiamondsAmount = (int)Math.Clamp(data.bonusPremium, 0, int.MaxValue),
        m_bannerLocaKey = data.bannerLocaKey,
        m_nameLocaKeyA = data.nameLocaKeyA,
        m_nameLocaKeyB = data.nameLocaKeyB,
        m_nameFallbackA = data.nameLocaFallbackA,
        m_nameFallbackB = data.nameLocaFallbackB,
        m_colorScheme = data.theme,
        m_originalPrice = data.originalPrice,
    };

    /// <summary>
    /// A price of 0 is shown as the text for free products, any other is put into the localized
    /// price text.
    /// </summary>
    static string PriceOf(int price) => price == 0
        ? LocalizationManager.GetString("base.payment.free")
        : StringFormat.Format(LocalizationManager.GetString("base.payment.price"), [price]);
}
