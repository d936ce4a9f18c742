namespace Tarvenor.Model.Notifications;

/// <summary>The reminder of work on a building has to be planned or taken back.</summary>
public sealed class NotificationBuildingProductionSignal : Signal<Resp.Building>;
