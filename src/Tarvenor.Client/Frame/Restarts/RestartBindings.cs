namespace Tarvenor.Frame.Restarts;

/// <summary>Starting a player's game over.</summary>
public sealed class RestartBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<IRestartService, RestartService>();
}
