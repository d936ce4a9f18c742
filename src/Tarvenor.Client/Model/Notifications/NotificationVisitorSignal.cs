namespace Tarvenor.Model.Notifications;

/// <summary>The reminder of the visitor's ship has to be planned.</summary>
public sealed class NotificationVisitorSignal : Signal<Resp.Visitor>;
