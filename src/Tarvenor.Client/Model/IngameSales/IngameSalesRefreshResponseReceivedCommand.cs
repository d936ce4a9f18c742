namespace Tarvenor.Model.IngameSales;

/// Lets the offers of the bazaar go.
public sealed class IngameSalesRefreshResponseReceivedCommand : Command
{
    [Inject] public IngameSalesModel IngameSalesModel { get; set; }

    public override void Execute() => IngameSalesModel.MarkNewOffers();
}
