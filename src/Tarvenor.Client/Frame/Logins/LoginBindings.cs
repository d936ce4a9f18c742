/*
 * Connects the three stages of a login, the request, the verified credentials and the completion,
 * to their commands, and binds the one `LoginModel` and `LoginService` that they share.
 */
namespace Tarvenor.Frame.Logins;

/// <summary>The login to the game server.</summary>
public sealed class LoginBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<RequestLoginSignal, LoginPlayerCommand>();
        commands.Bind<ResponseLoginCredentialsVerifiedSignal, LoginCredentialsVerifiedCommand>();
        commands.Bind<LoginCompletedSignal, LoginCompletedCommand>();
    }

    public void MapModels(Binder binder) => binder.Single<LoginModel>();
    public void MapServices(Binder binder) => binder.Single<ILoginService, LoginService>();
}
