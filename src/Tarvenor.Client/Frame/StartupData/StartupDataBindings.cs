namespace Tarvenor.Frame.StartupData;

/// Game definitions and the player's state at login.
public sealed class StartupDataBindings : IComponentMapping;
