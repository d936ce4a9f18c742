namespace Tarvenor.Frame.Application;

/// <summary>Something went wrong that the player has to know.</summary>
public sealed class GameErrorSignal : Signal<GameErrorSignalData>;
