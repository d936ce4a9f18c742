namespace Tarvenor.Frame.Application;

/// The machine went to sleep, or woke up.
public sealed class GamePausedSignal : Signal<bool>;
