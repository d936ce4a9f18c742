namespace Tarvenor.Model.Notifications;

/// Schedules the reminder of a training, or withdraws it if the record has none running.
public sealed class NotificationTroopProductionSignal : Signal<Resp.Troop>;
