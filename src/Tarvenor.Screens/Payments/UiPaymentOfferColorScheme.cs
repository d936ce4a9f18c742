using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Paint = Tarvenor.Ui.Framework.Kit.Paint;

namespace Tarvenor.Ui.Screens.Payments;

/// The look of an offer's card.
/// <param name="m_colorCornerElements">The colour of everything that stands out: the frame, the name, the labels.</param>
/// <param name="m_headerImage">An icon.</param>
sealed record UiPaymentOfferColorScheme(Color m_colorCornerElements, string m_headerImage)
{
    public Look Card { get; } = new(
        Looks.Fill(12, Paint.Down(m_colorCornerElements.Deeper(0.7f), m_colorCornerElements.Deeper(0.88f))),
        Looks.Edge(12, 2, m_colorCornerElements.Faded(0.75f)));
}
