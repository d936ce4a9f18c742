namespace Tarvenor.Model.IngameSales;

/// Removes the offers of the bazaar.
public sealed class IngameSalesRefreshResponseReceivedCommand : Command
{
    [Inject] public IngameSalesModel IngameSalesModel { get; set; }

    public override void Execute() => IngameSalesModel.MarkNewOffers();
}
