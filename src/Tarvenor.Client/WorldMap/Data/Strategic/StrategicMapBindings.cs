namespace Tarvenor.WorldMap.Data;

/// <summary>Binds the data of the strategic map, the overview of the whole world.</summary>
public sealed class StrategicMapBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<StrategicMapServiceChangedSignal, StrategicMapModelUpdateCommand>();
    public void MapModels(Binder binder) => binder.Single<StrategicMapModel>();
    public void MapServices(Binder binder) => binder.Single<IStrategicMapService, StrategicMapService>();
}
