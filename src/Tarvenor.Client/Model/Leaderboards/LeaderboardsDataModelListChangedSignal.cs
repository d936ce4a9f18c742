namespace Tarvenor.Model.Leaderboards;

/// Entries of a leaderboard were loaded: the first and the last of them, counted from 1.
public sealed class LeaderboardsDataModelListChangedSignal : Signal<int, int>;
