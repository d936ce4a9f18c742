namespace Tarvenor.Model.Notifications;

/// <summary>The shield of the city came down.</summary>
public sealed class ObeliskShieldExpiredSignal : Signal;
