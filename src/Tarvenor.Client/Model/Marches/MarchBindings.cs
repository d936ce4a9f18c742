namespace Tarvenor.Model.Marches;

/// <summary>Marches of the player, and those of others that he asked about.</summary>
public sealed class MarchBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<ExtendedMarchResponseSignal, ExtendedMarchResponseCommand>();

    public void MapModels(Binder binder)
    {
        binder.Single<ExtendedMarchModel>();
        binder.Single<MarchOrders>();
        binder.Single<MarchLoadRequests>();
    }

    public void MapServices(Binder binder) => binder.Single<IMarchService, MarchService>();
}
