namespace Tarvenor.Tutorial;

/// <summary>Binds the state of the tutorial. Its view and its actions are bound with the screens.</summary>
public sealed class TutorialBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<TutorialResponseReceivedSignal, TutorialResponseReceivedCommand>();
        commands.Bind<TrackTutorialStepFailedSignal, TrackTutorialStepFailedCommand>();
    }

    public void MapModels(Binder binder) => binder.Single<TutorialModel>();
    public void MapServices(Binder binder) => binder.Single<ITutorialService, TutorialService>();
}
