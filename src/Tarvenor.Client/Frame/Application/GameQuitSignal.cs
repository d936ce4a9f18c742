namespace Tarvenor.Frame.Application;

/// The program ends.
public sealed class GameQuitSignal : Signal;
