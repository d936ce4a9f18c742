/*
 * Ties the logout signal to its command, and registers SessionEnd as single because its m_isOver
 * flag lives in the instance.
 */
namespace Tarvenor.Frame.Logouts;

/// <summary>The end of a login.</summary>
public sealed class LogoutBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<LogoutPlayerSignal, LogoutPlayerCommand>();

    public void MapServices(Binder binder)
    {
        binder.Single<ILogoutService, LogoutService>();
        binder.Single<SessionEnd>();
    }
}
