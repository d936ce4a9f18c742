namespace Tarvenor.Frame.Application;

/// <summary>The machine went to sleep, or woke up.</summary>
public sealed class GamePausedSignal : Signal<bool>;
