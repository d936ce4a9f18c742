namespace Tarvenor.Model.Notifications;

/// Schedules the reminder of a healing for the given end time, or withdraws it if that is 0.
public sealed class NotificationTroopHealSignal : Signal<long>;
