/*
 * Connects the alliance's stocks: the service raises the response signal, and the command bound to
 * it fills the single model that screens read.
 */
namespace Tarvenor.Model.AllianceResources;

/// <summary>The stocks of the alliance.</summary>
public sealed class AllianceResourcesBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<ResponseAllianceResourcesChangedSignal, AllianceResourcesChangedCommand>();
    public void MapModels(Binder binder) => binder.Single<AllianceResourcesModel>();
    public void MapServices(Binder binder) => binder.Single<IAllianceResourcesService, AllianceResourcesService>();
}
