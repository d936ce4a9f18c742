namespace Tarvenor.Model.Payments;

/// Asks what the shop has, for a player who was kept out of it so far.
public sealed class RequestProductListCommand : Command
{
    [Inject] public ITvPaymentService TvPaymentService { get; set; }

    public override void Execute() => TvPaymentService.RequestProductList();
}
