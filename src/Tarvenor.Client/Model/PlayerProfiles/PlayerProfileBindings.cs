/*
 * Binds the arrival of a profile to the command that stores it, and maps the model that holds it
 * and the service that dispatches the signal.
 */
namespace Tarvenor.Model.PlayerProfiles;

/// <summary>What players see of each other.</summary>
public sealed class PlayerProfileBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<PlayerProfileReceivedSignal, PlayerProfileReceivedCommand>();

    public void MapModels(Binder binder) => binder.Single<PlayerProfileModel>();

    public void MapServices(Binder binder) => binder.Single<IPlayerProfileService, PlayerProfileService>();
}
