namespace Tarvenor.Model.Notifications;

/// The reminder of new ceremonies has to be planned for this second of the server.
public sealed class NotificationNewCeremoniesAvailableSignal : Signal<long>;
