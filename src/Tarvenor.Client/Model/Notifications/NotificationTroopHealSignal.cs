namespace Tarvenor.Model.Notifications;

/// <summary>Schedules the reminder of a healing for the given end time, or withdraws it if that is 0.</summary>
public sealed class NotificationTroopHealSignal : Signal<long>;
