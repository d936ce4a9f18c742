namespace Tarvenor.Frame.Application;

/// Something went wrong that the player has to know.
public sealed class GameErrorSignal : Signal<GameErrorSignalData>;
