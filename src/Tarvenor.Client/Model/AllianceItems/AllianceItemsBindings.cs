namespace Tarvenor.Model.AllianceItems;

/// The shop of the alliance.
public sealed class AllianceItemsBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<AllianceItemsServiceResponseSignal, AllianceItemsModelUpdateCommand>();
        commands.Bind<AllianceItemsServiceListResponseSignal, AllianceItemsModelUpdateListCommand>();
        commands.Bind<AllianceShopHistoryServiceResponseSignal, AllianceShopHistoryModelUpdateCommand>();
    }

    public void MapModels(Binder binder) => binder.Single<AllianceItemsModel>();

    public void MapServices(Binder binder)
    {
        binder.Single<IAllianceShopService, AllianceShopService>();
        binder.Single<AllianceShopOrders>();
    }
}
