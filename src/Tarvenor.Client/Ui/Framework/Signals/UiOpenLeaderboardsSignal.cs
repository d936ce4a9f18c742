namespace Tarvenor.Ui.Framework.Signals;

/// Opens a ranking at somebody's place.
public sealed class UiOpenLeaderboardsSignal : Signal<UiLeaderboardType, UiLeaderboardContext, long>;
