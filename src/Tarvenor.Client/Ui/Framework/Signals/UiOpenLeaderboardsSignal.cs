namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Opens a ranking at somebody's place.</summary>
public sealed class UiOpenLeaderboardsSignal : Signal<UiLeaderboardType, UiLeaderboardContext, long>;
