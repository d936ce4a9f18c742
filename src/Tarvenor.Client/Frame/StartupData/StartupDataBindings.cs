/*
 * Wires up startup data: the request signal and the two signals for received static and dynamic
 * data are bound to their commands, the model by its own type and the service behind
 * IStartupDataService.
 */
namespace Tarvenor.Frame.StartupData;

/// <summary>Game definitions and the player's state at login.</summary>
public sealed class StartupDataBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<RequestStartupDataSignal, RequestStartupDataCommand>();
        commands.Bind<ResponseStaticStartupDataReceivedSignal, StaticStartupDataReceivedCommand>();
        commands.Bind<ResponseDynamicStartupDataReceivedSignal, DynamicStartupDataReceivedCommand>();
    }

    public void MapModels(Binder binder) => binder.Single<StartupDataModel>();
    public void MapServices(Binder binder) => binder.Single<IStartupDataService, StartupDataService>();
}
