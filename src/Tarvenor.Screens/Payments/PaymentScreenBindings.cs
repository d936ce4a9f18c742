/*
 * Pairs the shop's dialog with its mediator when the views are mapped.
 */
using Tarvenor.Frame;

namespace Tarvenor.Ui.Screens.Payments;

/// <summary>Binds the shop's mediator.</summary>
public sealed class PaymentScreenBindings : IFeatureBindings
{
    public void MapViews(MediationBinder views) => views.Bind<UiPaymentDialog, UiPaymentMediator>();
}
