namespace Tarvenor.Frame.Services;

/// <summary>A service waits for an answer, or does so no more.</summary>
public sealed class ServiceWaitingForResponseSignal : Signal<bool>;
