namespace Tarvenor.Model.Notifications;

/// The reminder of work on a building has to be planned or taken back.
public sealed class NotificationBuildingProductionSignal : Signal<Resp.Building>;
