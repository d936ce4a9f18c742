namespace Tarvenor.Model.IngameSales;

/// <summary>Removes the offers of the bazaar.</summary>
public sealed class IngameSalesRefreshResponseReceivedCommand : Command
{
    [Inject] public IngameSalesModel IngameSalesModel { get; set; }

    public override void Execute() => IngameSalesModel.MarkNewOffers();
}
