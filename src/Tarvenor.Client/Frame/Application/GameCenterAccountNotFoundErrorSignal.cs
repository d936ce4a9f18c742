namespace Tarvenor.Frame.Application;

/// The linked account is unknown.
public sealed class GameCenterAccountNotFoundErrorSignal : Signal<GameCenterAccountErrorSignalData>;
