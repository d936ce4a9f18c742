namespace Tarvenor.Model.Leaderboards;

/// <summary>Entries of a leaderboard were loaded: the first and the last of them, counted from 1.</summary>
public sealed class LeaderboardsDataModelListChangedSignal : Signal<int, int>;
