namespace Tarvenor.Model.Payments;

/// Base class for commands that change the shop's catalogue.
public abstract class PaymentCommand : Command
{
    [Inject] public TvPaymentModel PaymentModel { get; set; }
}
