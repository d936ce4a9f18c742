namespace Tarvenor.Net.Push;

/// True holds pushes back, for example while the whole state is being loaded. False delivers them, in order.
public sealed class PauseIncomingNotificationsSignal : Signal<bool>;
