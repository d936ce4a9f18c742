/*
 * Routes three signals about the bazaar into the single IngameSalesModel: a whole list and a
 * single offer are stored by its Update methods, while a refresh drops the offers through
 * MarkNewOffers.
 */
namespace Tarvenor.Model.IngameSales;

/// <summary>The bazaar.</summary>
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
