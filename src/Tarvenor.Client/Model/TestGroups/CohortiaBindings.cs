namespace Tarvenor.Model.TestGroups;

/// <summary>Tests that show some players something else than others.</summary>
public sealed class CohortiaBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<CohortiaTestsReceivedSignal, UpdateCohortiaModelCommand>();
    public void MapModels(Binder binder) => binder.Single<CohortiaModel>();
    public void MapServices(Binder binder) => binder.Single<ICohortiaService, CohortiaService>();
}
