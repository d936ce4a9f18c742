namespace Tarvenor.Tutorial;

/// The tutorial.
public sealed class TutorialBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<TutorialResponseReceivedSignal, TutorialResponseReceivedCommand>();
    public void MapModels(Binder binder) => binder.Single<TutorialModel>();
    public void MapServices(Binder binder) => binder.Single<ITutorialService, TutorialService>();
}
