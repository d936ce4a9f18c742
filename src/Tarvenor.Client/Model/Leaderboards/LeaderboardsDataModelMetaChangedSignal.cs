namespace Tarvenor.Model.Leaderboards;

/// A leaderboard has begun anew, with nothing loaded.
public sealed class LeaderboardsDataModelMetaChangedSignal : Signal;
