using Tarvenor.Frame;

namespace Tarvenor.Ui.Screens.Payments;

/// Binds the shop's mediator.
public sealed class PaymentScreenBindings : IFeatureBindings
{
    public void MapViews(MediationBinder views) => views.Bind<UiPaymentDialog, UiPaymentMediator>();
}
