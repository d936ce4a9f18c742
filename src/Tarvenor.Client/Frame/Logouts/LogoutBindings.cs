namespace Tarvenor.Frame.Logouts;

/// The end of a login.
public sealed class LogoutBindings : IComponentMapping;
