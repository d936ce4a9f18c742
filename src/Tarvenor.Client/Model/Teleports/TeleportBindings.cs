/*
 * Leads the tile from TeleportService through ResponseRandomTeleportSignal to the command that
 * stores it in TeleportModel. TeleportOrders is registered with them and starts the requests.
 */
namespace Tarvenor.Model.Teleports;

/// <summary>Binds the teleports of the city.</summary>
public sealed class TeleportBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<ResponseRandomTeleportSignal, ResponseRandomTeleportReceivedCommand>();

    public void MapModels(Binder binder) => binder.Single<TeleportModel>();

    public void MapServices(Binder binder)
    {
        binder.Single<ITeleportService, TeleportService>();
        binder.Single<TeleportOrders>();
    }
}
