namespace Tarvenor.Model.Payments;

/// Requests the catalogue when the shop becomes available to the player.
public sealed class RequestProductListCommand : Command
{
    [Inject] public ITvPaymentService TvPaymentService { get; set; }

    public override void Execute() => TvPaymentService.RequestProductList();
}
