namespace Tarvenor.Model.Notifications;

/// <summary>The reminder for a group's research has to be planned, or withdrawn if the power's id is empty.</summary>
public sealed class NotificationDivinePowerResearchSignal : Signal<string, UiDivinePowerGroup>;
