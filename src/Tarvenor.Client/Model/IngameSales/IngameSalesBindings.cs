namespace Tarvenor.Model.IngameSales;

/// The bazaar.
public sealed class IngameSalesBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<IngameSalesListResponseReceivedSignal, IngameSalesListResponseReceivedCommand>();
        commands.Bind<IngameSalesSingleDiscountResponseReceivedSignal, IngameSalesSingleDiscountResponseReceivedCommand>();
        commands.Bind<IngameSalesRefreshResponseReceivedSignal, IngameSalesRefreshResponseReceivedCommand>();
    }

    public void MapModels(Binder binder) => binder.Single<IngameSalesModel>();
}
