/*
 * Connects the two response signals to the commands that write to MarchPresetModel, and binds the
 * model, the orders and the service, which MarchPresetOrders receives through the interface
 * IMarchPresetService.
 */
namespace Tarvenor.Model.MarchPresets;

/// <summary>Armies kept for later marches.</summary>
public sealed class MarchPresetsBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<MarchPresetResponseReceivedSignal, MarchPresetResponseReceivedCommand>();
        commands.Bind<MarchPresetListResponseReceivedSignal, MarchPresetListResponseReceivedCommand>();
    }

    public void MapModels(Binder binder)
    {
        binder.Single<MarchPresetModel>();
        binder.Single<MarchPresetOrders>();
    }

    public void MapServices(Binder binder) => binder.Single<IMarchPresetService, MarchPresetService>();
}
