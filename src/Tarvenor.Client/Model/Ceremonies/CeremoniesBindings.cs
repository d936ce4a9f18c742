/*
 * Registers the ceremonies' model, orders and service through Single, and ties the server's change
 * signal to the command that writes into the model.
 */
namespace Tarvenor.Model.Ceremonies;

/// <summary>Ceremonies that bring worship.</summary>
public sealed class CeremoniesBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<CeremoniesServiceChangedSignal, CeremoniesModelUpdateCommand>();

    public void MapModels(Binder binder)
    {
        binder.Single<CeremoniesModel>();
        binder.Single<CeremonyOrders>();
    }

    public void MapServices(Binder binder) => binder.Single<ICeremoniesService, CeremoniesService>();
}
