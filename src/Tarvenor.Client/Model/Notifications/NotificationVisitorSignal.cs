namespace Tarvenor.Model.Notifications;

/// The reminder of the visitor's ship has to be planned.
public sealed class NotificationVisitorSignal : Signal<Resp.Visitor>;
