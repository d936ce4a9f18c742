namespace Tarvenor.Frame.Logins;

/// The login to the game server.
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
