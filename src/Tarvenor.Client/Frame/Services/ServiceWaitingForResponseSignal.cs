namespace Tarvenor.Frame.Services;

/// A service waits for an answer, or does so no more.
public sealed class ServiceWaitingForResponseSignal : Signal<bool>;
