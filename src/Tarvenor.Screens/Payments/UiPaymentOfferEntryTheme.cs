/*
 * Chooses the look of an offer's card and writes it to the card's parts. SetScheme for a product
 * works out a name and tries it; if that name is unknown, it logs a warning and applies the
 * default scheme. SetScheme for a name does the lookup and skips the work if that scheme is
 * already in place.
 */
using Tarvenor.Model.Payments;
using Tarvenor.Services.Logging;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.ProgressBars;

namespace Tarvenor.Ui.Screens.Payments;

/// <summary>Applies the colour scheme that an offer specifies.</summary>
public sealed class UiPaymentOfferEntryTheme : Component
{
    [Authored] public Plate m_frame;
    [Authored] public Image m_headerImage;
    [Authored] public UiAsyncImage m_headerBanner;
    [Authored] public Plate m_headerFade;
    [Authored] public UiGenericProgressBar m_progress;
    [Authored] public Text m_nameLineA;

    /// <summary>
    /// Null until a scheme has been applied. It changes only after ApplyScheme, so a failed lookup
    /// leaves both the name and the look as they were.
    /// </summary>
    string? m_currentSchemeName;

    public void SetScheme(TvProduct product)
    {
        // A null or empty scheme name gives way to the backend id, so an offer whose id is a
        // scheme name needs no further data.
        string name = product.m_presentationData.m_colorScheme is { Length: > 0 } own ? own : product.m_backendId;
        if (SetScheme(name)) return;
        Logger.Warning(this, $"Failed to apply color scheme {name} for product {product.m_storeId} ({product.m_backendId}), not found");
        SetScheme(UiPaymentOfferColorSchemes.PAYMENT_DEFAULT_THEME_NAME);
    }

    /// <summary>Returns false if there is no scheme of that name.</summary>
    public bool SetScheme(string name)
    {
        if (name == m_currentSchemeName) return true;
        if (!UiPaymentOfferColorSchemes.GetByName(name, out var scheme)) return false;
        ApplyScheme(scheme);
        m_currentSchemeName = name;
        return true;
    }

    void ApplyScheme(UiPaymentOfferColorScheme scheme)
    {
        m_frame.Look = scheme.Card;
        m_headerImage.Show(scheme.m_headerImage);
        m_headerFade.Look = scheme.HeaderFade;
        // The fade belongs to the banner, so it is off for schemes without an event. It is set in
        // both directions because a card can change from one scheme to another.
        m_headerFade.SceneObject.SetActive(scheme.m_headerEventImage != "");
        scheme.ApplyToHeaderImage(m_headerBanner);
        m_progress.SetColor(scheme.m_progressColor);
        m_nameLineA.Color = scheme.m_colorCornerElements.Lighter(0.25f);
    }
}
