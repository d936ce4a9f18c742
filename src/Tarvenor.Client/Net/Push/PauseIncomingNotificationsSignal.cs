namespace Tarvenor.Net.Push;

/// True queues incoming pushes, for example while the whole state is loading. False delivers them in order.
public sealed class PauseIncomingNotificationsSignal : Signal<bool>;
