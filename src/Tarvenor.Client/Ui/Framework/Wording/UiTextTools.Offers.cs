/*
 * Finds the two-line name of a shop offer by trying several sources in turn. ProductLine reports a
 * missing text as null, which makes the two-line GetOfferProductName move on to the next source,
 * and the other overload joins the result into one line.
 */
using Tarvenor.Frame.Locales;
using Tarvenor.Model.Payments;

namespace Tarvenor.Ui.Framework.Wording;

/// <summary>Names of shop offers.</summary>
public static partial class UiTextTools
{
    const string PRODUCTS = "base.paymentproducts", PAYMENT_PRODUCTS_BLANK_KEY = "blank", PAYMENT_PRODUCTS_BLANK_STRING = " ";

    public static string GetOfferProductName(string backendId, TvProduct.PresentationData data)
    {
        GetOfferProductName(backendId, data, out string lineA, out string lineB);
        // The second line is empty when the offer brings its own first text but no second one; the
        // joining space is then left out.
        return lineB == "" ? lineA : $"{lineA} {lineB}";
    }

    /// <summary>Both lines come from the first available source: the offer's text keys, its own texts, the texts for its id, or the default texts.</summary>
    public static void GetOfferProductName(string backendId, TvProduct.PresentationData data, out string lineA, out string lineB) => (lineA, lineB) =
        ProductLine(data.m_nameLocaKeyA) is { } namedA && ProductLine(data.m_nameLocaKeyB) is { } namedB ? (namedA, namedB)
        : data.m_nameFallbackA is { Length: > 0 } fallback ? (fallback, data.m_nameFallbackB ?? "")
        : ProductLine($"{backendId}_lineA") is { } ownA && ProductLine($"{backendId}_lineB") is { } ownB ? (ownA, ownB)
        : (Localize("base.payment.default_product_name_lineA", false), Localize("base.payment.default_product_name_lineB", false));

    /// <summary>
    /// The blank key yields a space without a lookup. As this is not null, a deliberately blank
    /// line counts as found.
    /// </summary>
    static string? ProductLine(string? name) =>
        name == PAYMENT_PRODUCTS_BLANK_KEY ? PAYMENT_PRODUCTS_BLANK_STRING
        : LocalizationManager.KeyExists($"{PRODUCTS}.{name}") ? Localize(PRODUCTS, name!, false)
        : null;
}
