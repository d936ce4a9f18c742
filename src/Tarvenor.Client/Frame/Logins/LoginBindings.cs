namespace Tarvenor.Frame.Logins;

/// The login to the game server.
public sealed class LoginBindings : IComponentMapping;
