/*
 * Wires the way of the catalogue: the service dispatches the signal, and the command bound to it
 * stores the products in the model.
 */
namespace Tarvenor.Model.Payments;

/// <summary>The shop.</summary>
public sealed class PaymentBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<PaymentServiceChangedSignal, PaymentProductListUpdatedCommand>();
    public void MapModels(Binder binder) => binder.Single<TvPaymentModel>();
    public void MapServices(Binder binder) => binder.Single<ITvPaymentService, TvPaymentService>();
}
