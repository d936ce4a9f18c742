namespace Tarvenor.Model.Payments;

/// <summary>Base class for commands that change the shop's catalogue.</summary>
public abstract class PaymentCommand : Command
{
    [Inject] public TvPaymentModel PaymentModel { get; set; }
}
