namespace Tarvenor.Model.Notifications;

/// The shield of the city came down.
public sealed class ObeliskShieldExpiredSignal : Signal;
