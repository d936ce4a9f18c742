namespace Tarvenor.Model.Notifications;

/// <summary>Schedules the reminder of a training, or withdraws it if the record has none running.</summary>
public sealed class NotificationTroopProductionSignal : Signal<Resp.Troop>;
