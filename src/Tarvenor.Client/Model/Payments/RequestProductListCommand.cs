namespace Tarvenor.Model.Payments;

/// <summary>Requests the catalogue when the shop becomes available to the player.</summary>
public sealed class RequestProductListCommand : Command
{
    [Inject] public ITvPaymentService TvPaymentService { get; set; }

    public override void Execute() => TvPaymentService.RequestProductList();
}
