namespace Tarvenor.Model.Notifications;

/// <summary>The reminder of new ceremonies has to be planned for this second of the server.</summary>
public sealed class NotificationNewCeremoniesAvailableSignal : Signal<long>;
