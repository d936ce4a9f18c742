using Tarvenor.Services.Assets;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Pictures;
using BarColor = Tarvenor.Ui.Widgets.ProgressBars.UiGenericProgressBar.Color;
using Paint = Tarvenor.Ui.Framework.Kit.Paint;

namespace Tarvenor.Ui.Screens.Payments;

/// <summary>The look of an offer's card, and of other advertisements for the shop.</summary>
/// <param name="m_colorCornerElements">The colour of the frame, the name and the labels.</param>
/// <param name="m_headerImage">The name of an icon.</param>
/// <param name="m_headerEventImage">The event whose banner is shown behind the header; empty for none.</param>
sealed record UiPaymentOfferColorScheme(
    Color m_colorCornerElements, string m_headerImage, BarColor m_progressColor = BarColor.Orange, string m_headerEventImage = "")
{
    Color Bright => m_colorCornerElements.Deeper(0.7f);
    Color Dark => m_colorCornerElements.Deeper(0.88f);

    /// <summary>The header has a single colour, so that the edges of a banner can fade into it.</summary>
    public Look Card => field ??=
        new(Looks.Fill(12, Paint.Down((0, Bright), (0.4f, Bright), (1, Dark))), Looks.Edge(12, 2, m_colorCornerElements.Faded(0.75f)));

    /// <summary>Fades the edges of a banner in the header, except the upper one.</summary>
    public Look HeaderFade => field ??= new(
        Looks.Fill(0, Paint.Across((0, Bright), (0.5f, Bright.Faded(0.3f)), (0.8f, Bright.Faded(0.3f)), (1, Bright))),
        Looks.Fill(0, Paint.Down((0.6f, Bright.Faded(0)), (1, Bright))));

    public void ApplyToHeaderImage(UiAsyncImage target) =>
        target.SetImage(GameAssetDatabaseManager.GetContinuousEventBanner(m_headerEventImage)?.AssetLocation ?? default);
}
