namespace Tarvenor.Frame.Restarts;

/// Starting a player's game over.
public sealed class RestartBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<IRestartService, RestartService>();
}
