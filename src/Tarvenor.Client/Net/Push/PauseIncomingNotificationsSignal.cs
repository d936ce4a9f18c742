namespace Tarvenor.Net.Push;

/// <summary>True queues incoming pushes, for example while the whole state is loading. False delivers them in order.</summary>
public sealed class PauseIncomingNotificationsSignal : Signal<bool>;
